import { StyleSheet, View } from 'react-native';
import { colors, PrimaryText, PrimaryTextBold, radii, SecondaryTextBold, space } from '@/theme';
import type { ReturnOrder } from '@/types/returns';

const steps = [
  'Pilih produk yang akan di kembalikan',
  'Lengkapi data',
  'Dapatkan nomor pengembalian',
];

/** The order number and the instructions for a return. */
export default function ReturnIntro({ order_no, shipment_summary }: ReturnOrder) {
  return (
    <>
      <View>
        <SecondaryTextBold role="heading" style={styles.number}>
          {order_no}
        </SecondaryTextBold>
        <PrimaryText style={styles.text}>{shipment_summary}</PrimaryText>
      </View>
      <View style={styles.panel}>
        <SecondaryTextBold style={styles.title}>Instruksi Pengembalian Produk</SecondaryTextBold>
        <View style={styles.steps}>
          {steps.map((step, index) => (
            <View key={step} accessible style={styles.step}>
              <View style={styles.circle}>
                <PrimaryTextBold style={styles.digit}>{index + 1}</PrimaryTextBold>
              </View>
              <PrimaryText maxFontSizeMultiplier={1.2} style={styles.caption}>
                {step}
              </PrimaryText>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.panel}>
        <PrimaryTextBold style={styles.text}>
          Catatan: Produk dapat dikembalikan maksimum 7 hari setelah diterima
        </PrimaryTextBold>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  number: { fontSize: 20, textAlign: 'center' },
  text: { fontSize: 13, lineHeight: 20, textAlign: 'center' },
  panel: { gap: space.md, padding: space.md, borderRadius: radii.md, backgroundColor: '#F4F4F4' },
  title: { fontSize: 14, textAlign: 'center' },
  steps: { flexDirection: 'row', gap: space.sm },
  step: { flex: 1, alignItems: 'center', gap: space.xs },
  circle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.domvelaBlue,
  },
  digit: { fontSize: 14, color: 'white' },
  caption: { fontSize: 12, lineHeight: 17, textAlign: 'center' },
});
