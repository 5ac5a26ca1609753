import { Pressable, StyleSheet, View } from 'react-native';
import { colors, PrimaryTextMedium, SecondaryTextBold, space } from '@/theme';
import type { HeaderButton, HeaderDescriptionEntry } from '@/types/content';
import HtmlView from '../../HtmlView';
import { htmlTagStyles } from '../../html/htmlTagStyles';
import Icon from '../../icon/Icon';
import Picture from '../../Picture';
import ContentButton from './ContentButton';

interface Props {
  entry: HeaderDescriptionEntry;
  /** Only the picture of a custom banner. */
  isHome?: boolean;
  onPicture: () => void;
  onTerms: () => void;
  onButton: (button: HeaderButton) => void;
}

/** The picture service's own part of an address, which makes its pictures small. */
const SMALL = 'f_auto,fl_lossy,q_auto/w_640/';

const { HTMLExploreCategoryClassStyles, HTMLExploreCategoryTagStyles } = htmlTagStyles;

const onCover = { ...HTMLExploreCategoryTagStyles.p, color: '#ffffff' };

const ratioOf = ({ imageWidth, imageHeight, type_header }: HeaderDescriptionEntry) =>
  (Number(imageWidth) || 640) /
  (Number(imageHeight) || (type_header === 'coverBanner' ? 360 : 160));

export default function HeaderBanner({ entry, isHome, onPicture, onTerms, onButton }: Props) {
  const { click = {}, title, description_header, imageURL } = entry;
  const isCover = entry.type_header === 'coverBanner';
  const color = isCover ? 'white' : colors.primary;
  const isPictureOnly = !isCover && (isHome || !Object.values(click).some(Boolean));

  const picture = (
    <Picture
      path={imageURL?.replace(SMALL, '')}
      label={isPictureOnly ? title : undefined}
      fit="cover"
      style={isCover ? StyleSheet.absoluteFill : [styles.picture, { aspectRatio: ratioOf(entry) }]}
    />
  );
  const texts = (
    <View style={[styles.texts, isCover && styles.spread]}>
      {click.clickTitle && !!title && (
        <SecondaryTextBold role="heading" style={[styles.title, isCover && { color }]}>
          {title}
        </SecondaryTextBold>
      )}
      {click.clickDesc && !!description_header && (
        <HtmlView
          html={description_header.replace(/<\/?span[^>]*>/gi, '')}
          tagsStyles={
            isCover ? { ...HTMLExploreCategoryTagStyles, p: onCover } : HTMLExploreCategoryTagStyles
          }
          classesStyles={HTMLExploreCategoryClassStyles}
        />
      )}
      <View style={styles.actions}>
        {click.clickTerm && (
          <Pressable role="button" hitSlop={12} onPress={onTerms} style={styles.terms}>
            <PrimaryTextMedium style={[styles.termsText, { color }]}>
              Syarat dan Ketentuan
            </PrimaryTextMedium>
            <Icon name="help-circle" size={16} color={color} />
          </Pressable>
        )}
        {click.clickButton && <ContentButton button={entry.button} onPress={onButton} />}
      </View>
    </View>
  );

  if (isCover)
    return (
      <View style={{ minHeight: 200, aspectRatio: ratioOf(entry) }}>
        {picture}
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
        {texts}
      </View>
    );
  return (
    <View>
      {(isPictureOnly || !!imageURL) && (
        <Pressable
          role="link"
          aria-label={title || 'Promo'}
          disabled={!entry.imageAction}
          onPress={onPicture}
          style={isHome && styles.home}
        >
          {picture}
        </Pressable>
      )}
      {!isPictureOnly && texts}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%' },
  home: { marginHorizontal: 10 },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  texts: { gap: space.sm, paddingHorizontal: 20, paddingVertical: space.md },
  spread: { flex: 1, justifyContent: 'space-evenly' },
  title: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.lg,
  },
  terms: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  termsText: { fontSize: 13 },
});
