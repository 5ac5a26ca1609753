import { Image, Pressable, StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import Picture from '@/kit/picture/Picture';
import { colors, dimensions, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import type { InboxNotification } from '@/types/customer';
import { openMessage } from './openMessage';

const icons: Record<string, number> = {
  promo: require('@/assets/images/notif-act-02_result.webp'),
  news: require('@/assets/images/domvela/notif_artikel_result.webp'),
  member: require('@/assets/images/domvela/notif_member_result.webp'),
  online: require('@/assets/images/domvela/notif_online_result.webp'),
};
const otherIcon = require('@/assets/images/notif-act-01_result.webp');

const WIDTH = dimensions.width - 2 * space.lg;

export default function MessageRow({ message }: { message: InboxNotification }) {
  const { notiftype, title, desc, urlimg } = message;
  return (
    <Pressable
      role="button"
      onPress={() => openMessage(message)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {!!urlimg && <Picture path={urlimg} width={WIDTH} height={(WIDTH * 3) / 7} />}
      <View style={styles.message}>
        <Image source={entryOf(icons, notiftype) ?? otherIcon} style={styles.icon} />
        <View style={styles.texts}>
          <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
          <PrimaryText style={styles.text}>{desc}</PrimaryText>
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    overflow: 'hidden',
    marginHorizontal: space.lg,
    marginVertical: space.sm,
    borderRadius: radii.md,
    backgroundColor: colors.blueBackground,
  },
  pressed: { opacity: 0.8 },
  message: { flexDirection: 'row', alignItems: 'center', gap: space.md, padding: space.md },
  icon: { width: 40, height: 40, resizeMode: 'contain' },
  texts: { flex: 1, gap: space.xs },
  title: { fontSize: 15, lineHeight: 21 },
  text: { fontSize: 14, lineHeight: 20 },
});
