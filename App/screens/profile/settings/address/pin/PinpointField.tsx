import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import FieldButton from '@/kit/controls/FieldButton';
import Icon from '@/kit/icon/Icon';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { colors, SecondaryTextMedium } from '@/theme';
import PinpointMap, { type Pinpoint } from './PinpointMap';

interface Props {
  pinpoint: Pinpoint;
  district?: string;
  typedAddress?: string;
  onChange: (pinpoint: Pinpoint) => void;
}

/** Says whether a pinpoint for couriers is set; a tap opens the map. */
export default function PinpointField({ pinpoint, district, typedAddress, onChange }: Props) {
  const sheet = useRef<EasyModalRef>(null);
  return (
    <>
      <FieldButton onPress={() => sheet.current?.setModal(true)}>
        <Icon name="map-pin" size={20} color={colors.domvelaBlue} />
        <SecondaryTextMedium style={styles.text}>
          {pinpoint.geolocation
            ? '(Pinpoint sudah diatur)'
            : 'Pilih Koordinat Lokasi Untuk Go-Send'}
        </SecondaryTextMedium>
        <Icon name="chevron-right" size={18} color={colors.domvelaBlue} />
      </FieldButton>
      <EasyModal
        ref={sheet}
        size={96}
        close
        withPadding
        backgroundDisabled
        title="Atur lokasi GO-SEND"
      >
        <PinpointMap
          pinpoint={pinpoint}
          district={district}
          typedAddress={typedAddress}
          onConfirm={(chosenPinpoint) => {
            onChange(chosenPinpoint);
            sheet.current?.setModal(false);
          }}
        />
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({ text: { flex: 1, fontSize: 14 } });
