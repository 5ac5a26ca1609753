import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import PatchPhoneModal from '@/components/account/PatchPhoneModal';
import PointVoucherCard from '@/components/account/PointVoucherCard';
import HeaderComponent from '@/components/header/HeaderComponent';
import DigitalStampWidget from '@/components/voucher/DigitalStampWidget';
import { CONNECTION_FAILURE } from '@/http/outcome';
import { useRefreshControl } from '@/kit/list/useRefreshControl';
import { useClosedUntilReturn } from '@/kit/modal/useClosedUntilReturn';
import Page from '@/kit/page/Page';
import { useInFront } from '@/kit/page/useInFront';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import { useMessages } from '@/kit/page/useMessages';
import { useRetryOffer } from '@/kit/page/useRetryOffer';
import type { AppNavigationObject, ProfileTabParams } from '@/navigation/params';
import { appState } from '@/platform/appState';
import AddressActions from '@/store/address';
import DigitalStampActions from '@/store/digistamp';
import { useAppDispatch, useAppSelector, useLoad, useRefetchOnAppReturn } from '@/store/hooks';
import MembershipActions from '@/store/membership';
import UserActions from '@/store/user';
import { colors, space } from '@/theme';
import MembershipAlerts from './alerts/MembershipAlerts';
import PointExpiry from './alerts/PointExpiry';
import MemberUpgrade from './benefits/MemberUpgrade';
import ConnectModal from './ConnectModal';
import AccountMenu from './menu/AccountMenu';
import MemberCards from './menu/MemberCards';
import Partners from './menu/Partners';
import ProfileMenuButton from './menu/ProfileMenuButton';
import VersionInfo from './menu/VersionInfo';
import ProfileMemberCard from './ProfileMemberCard';
import ProfileReviewCard from './ProfileReviewCard';
import { renewQrCodeIfDue } from './qrSession';
import { isPhoneMissing, mayHaveCard } from './questions';

interface Props {
  navigation: AppNavigationObject;
  params?: ProfileTabParams;
}

/** The page of a signed-in customer. */
export default function ProfileDashboard({ navigation, params }: Props) {
  const dispatch = useAppDispatch();
  const isInFront = useInFront();
  const messages = useMessages('Member Domvela Rewards');
  const { snackbar } = messages;
  const account = useAppSelector(({ auth }) => auth.user);
  const record = useAppSelector((state) => state.user);
  const { user, member, fetchingMember } = record;
  const isMember = Boolean((user ?? account)?.is_paid_member);

  const needsPhone = useAppSelector(isPhoneMissing);
  const needsCardCheck = useAppSelector(mayHaveCard);
  // The coach mark comes before the question for the phone number.
  const [isCardExplained, setIsCardExplained] = useState(false);
  const phonePrompt = useClosedUntilReturn();
  const connectPrompt = useClosedUntilReturn();

  useRefetchOnAppReturn(UserActions.userRequest);

  const load = useLoad();
  const handleRefresh = () => {
    connectPrompt.allowAgain();
    dispatch(UserActions.userProfileMembershipRequest());
    if (needsCardCheck) dispatch(MembershipActions.membershipStatusRequest());
    dispatch(UserActions.userVoucherRequest());
    dispatch(UserActions.userOnlineVoucherRequest());
    return isMember ? load(UserActions.userMemberRequest()) : null;
  };
  const refreshControl = useRefreshControl(handleRefresh, { isBrief: true });

  const loadAll = () => {
    dispatch(UserActions.userRequest());
    dispatch(AddressActions.addressRequest());
    dispatch(DigitalStampActions.exchangePeriodRequest());
    handleRefresh();
  };

  // The next request for the points clears `record.err`, though the profile is still missing.
  const failure = record.err ?? CONNECTION_FAILURE;
  useRetryOffer(snackbar, record.isUnanswered ? failure : null, loadAll);

  useEffect(() => {
    if (needsCardCheck) dispatch(MembershipActions.membershipStatusRequest());
  }, [needsCardCheck, dispatch]);

  const handleCheckQrSession = useEffectEvent(() => {
    const hasCode = fetchingMember || Boolean(member.encryptedCard);
    renewQrCodeIfDue(hasCode, () => dispatch(UserActions.userMemberRequest()));
  });
  // Also runs when a connected card has just made the customer a member.
  const showsCode = isInFront && isMember;
  useEffect(() => {
    if (!showsCode) return;
    handleCheckQrSession();
    return appState.onChange((isActive) => {
      if (isActive) handleCheckQrSession();
    });
  }, [showsCode]);

  useInFrontEffect((isReturn) => {
    // The sign-in has just requested the profile.
    if (isReturn || !record.fetching) dispatch(UserActions.userRequest());
    if (isReturn) return;
    dispatch(UserActions.userProfileMembershipRequest());
    dispatch(AddressActions.addressRequest());
  });

  return (
    <>
      <Page
        scroll
        aboveTabBar
        snackbar={snackbar}
        header={
          <>
            <HeaderComponent pageName="Profile" />
            <View style={styles.seam} />
          </>
        }
        refreshControl={refreshControl}
        style={styles.page}
      >
        <View style={styles.band} />
        <ProfileMemberCard isMember={isMember} onExplained={() => setIsCardExplained(true)} />
        <View style={styles.points}>
          <PointVoucherCard />
        </View>
        <PointExpiry />
        <ProfileReviewCard />
        <MemberUpgrade navigation={navigation} params={params} />
        <MembershipAlerts />
        <AccountMenu />
        <MemberCards />
        <DigitalStampWidget />
        <Partners />
        <View style={styles.end}>
          <ProfileMenuButton title="Logout" iconName="exit-to-app" navigation={navigation} />
          <VersionInfo user={record} navigation={navigation} />
        </View>
      </Page>
      <ConnectModal prompt={connectPrompt} messages={messages} />
      <PatchPhoneModal
        patchPhoneModal={needsPhone && isCardExplained && !phonePrompt.isClosed}
        handleClosePhoneModal={phonePrompt.close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F7F9FC' },
  // The band begins under the bar, and the seam covers both: where their edges fall between two
  // pixels, the background would shine through.
  band: {
    position: 'absolute',
    top: -2,
    width: '100%',
    height: 102,
    backgroundColor: colors.secondary,
  },
  seam: { height: 4, marginVertical: -2, backgroundColor: colors.secondary },
  points: { marginTop: space.lg },
  end: { gap: space.md, padding: space.lg },
});
