import { useEffect, useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import FieldButton from '@/kit/controls/FieldButton';
import Icon from '@/kit/icon/Icon';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import MiscActions from '@/store/misc';
import { colors, SecondaryTextMedium } from '@/theme';
import { getBankLogo } from './bankLogos';
import InstallmentList from './InstallmentList';
import { monthsOf, offeredFor } from './installments';

interface Props {
  /** The price of one piece, in rupiah. */
  price?: number;
  quantity?: number | string;
}

const LOGOS = 3;

/** Says that the product can be paid in instalments; a tap lists the banks and their terms. */
export default function BankInstallment({ price = 0, quantity = 1 }: Props) {
  const dispatch = useAppDispatch();
  const banks = useAppSelector(({ misc }) => misc.bankInstallment);
  const sheet = useRef<EasyModalRef>(null);
  useEffect(() => {
    dispatch(MiscActions.miscBankInstallmentServer());
  }, [dispatch]);

  const amount = price * Number(quantity);
  const offeredBanks = offeredFor(amount, banks);
  if (!offeredBanks.length) return null;
  const longestTerm = Math.max(...offeredBanks.flatMap(monthsOf));
  return (
    <>
      <FieldButton onPress={() => sheet.current?.setModal(true)}>
        <Icon name="credit-card" size={20} color={colors.secondary} />
        <SecondaryTextMedium style={styles.text}>
          {`Cicilan hingga ${longestTerm} bulan`}
        </SecondaryTextMedium>
        {offeredBanks.slice(0, LOGOS).map(({ bank_name }) => (
          <Image key={bank_name} source={getBankLogo(bank_name)} style={styles.logo} />
        ))}
        <Icon name="chevron-right" size={18} />
      </FieldButton>
      <EasyModal ref={sheet} size={80} close withPadding title="Cicilan">
        <InstallmentList amount={amount} banks={offeredBanks} />
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, fontSize: 13 },
  logo: { width: 36, height: 18, resizeMode: 'contain' },
});
