import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fullName } from '@/basics/format';
import IconButton from '@/kit/controls/IconButton';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { colors, fonts, PrimaryTextBold, SecondaryTextBold, space } from '@/theme';
import VerifiedBadge from '../VerifiedBadge';

interface ContactProps {
  contact?: string;
  /** Whether the badge says "verified"; undefined for no badge. */
  isVerified?: boolean;
  /** Shown at the end of the row. */
  children?: ReactNode;
}

function Contact({ contact, isVerified, children }: ContactProps) {
  if (!contact && isVerified === undefined && !children) return null;
  return (
    <View style={styles.contact}>
      {!!contact && <PrimaryTextBold style={styles.contactText}>{contact}</PrimaryTextBold>}
      {isVerified !== undefined && <VerifiedBadge isVerified={isVerified} />}
      {children}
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
  // Only members' contacts have a badge, and none has before the profile has loaded.
  const isVerified = (field?: number) => (isMember && user ? field === 1 : undefined);
  const member = user?.member_detail;
  return (
    <View style={styles.owner}>
      <SecondaryTextBold role="heading" style={styles.name}>
        {fullName(owner)}
      </SecondaryTextBold>
      <Contact contact={owner?.phone} isVerified={isVerified(member?.is_phone_verified)}>
        <IconButton
          icon="pencil"
          label="Ubah profil"
          size={22}
          color={colors.domvelaBlue}
          hitSlop={16}
          onPress={() => Navigate('EditProfile')}
          style={styles.change}
        />
      </Contact>
      <Contact contact={owner?.email} isVerified={isVerified(member?.is_email_verified)} />
    </View>
  );
}

const styles = StyleSheet.create({
  owner: { gap: space.xs, paddingHorizontal: space.lg },
  name: { fontSize: fonts.md },
  contact: { flexDirection: 'row', alignItems: 'center', gap: space.sm, minHeight: 22 },
  contactText: { flexShrink: 1, fontSize: fonts.sm },
  change: { marginLeft: 'auto' },
});
