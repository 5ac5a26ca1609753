import { StyleSheet, View } from 'react-native';
import { fullName } from '@/basics/format';
import IconButton from '@/kit/controls/IconButton';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { colors, fonts, PrimaryTextBold, SecondaryTextBold, space } from '@/theme';
import VerifiedBadge from '../VerifiedBadge';

interface ContactProps {
  contact?: string;
  /** Missing for customers without a member card, whose contacts carry no badge. */
  isVerified?: boolean;
}

function Contact({ contact, isVerified }: ContactProps) {
  if (!contact && isVerified === undefined) return null;
  return (
    <View style={styles.contact}>
      {!!contact && <PrimaryTextBold style={styles.contactText}>{contact}</PrimaryTextBold>}
      {isVerified !== undefined && <VerifiedBadge isVerified={isVerified} />}
    </View>
  );
}

interface Props {
  /** The customer is a paid member. */
  isMember: boolean;
}

/** The customer's name and contacts, with a button to change them. */
export default function CardOwner({ isMember }: Props) {
  const user = useAppSelector((state) => state.user.user);
  const account = useAppSelector(({ auth }) => auth.user);
  // The sign-in already knows the name before the profile has loaded.
  const owner = user ?? account;
  // Until the profile has loaded, no contact is called unverified.
  const verified = (field?: number) => (isMember && user ? field === 1 : undefined);
  const member = user?.member_detail;
  return (
    <View style={styles.owner}>
      <View style={styles.texts}>
        <SecondaryTextBold role="heading" style={styles.name}>
          {fullName(owner)}
        </SecondaryTextBold>
        <Contact contact={owner?.phone} isVerified={verified(member?.is_phone_verified)} />
        <Contact contact={owner?.email} isVerified={verified(member?.is_email_verified)} />
      </View>
      <IconButton
        icon="pencil"
        label="Ubah profil"
        size={22}
        color={colors.domvelaBlue}
        hitSlop={16}
        onPress={() => Navigate('EditProfile')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  owner: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingHorizontal: space.lg },
  texts: { flex: 1, gap: space.xs },
  name: { fontSize: fonts.md },
  contact: { flexDirection: 'row', alignItems: 'center', gap: space.sm, minHeight: 22 },
  contactText: { flexShrink: 1, fontSize: fonts.sm },
});
