import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import DecorativePicture from '@/kit/picture/DecorativePicture';
import { colors, PrimaryText, PrimaryTextBold, space } from '@/theme';
import { keepIntroSeen } from '../intro/introSeen';

const steps = [
  { name: 'Home', icon: require('@/assets/images/domvela/home.webp') },
  { name: 'Order', icon: require('@/assets/images/domvela/order-list.webp') },
  { name: 'Store Locator', icon: require('@/assets/images/domvela/store-locator.webp') },
  { name: 'Help Center', icon: require('@/assets/images/domvela/help-center.webp') },
  { name: 'Profile', icon: require('@/assets/images/domvela/profile.webp') },
];

interface Props {
  /** Runs after the last step; the component that shows the layer then removes it. */
  handleSetTutorial: () => void;
}

/** Offered to code added by a build: explains the five tabs; each tap shows the next one. */
export default function IntroModalContent({ handleSetTutorial }: Props) {
  const [step, setStep] = useState(0);

  const goOn = () => {
    if (step < steps.length - 1) {
      setStep(step + 1);
      return;
    }
    keepIntroSeen();
    setStep(0);
    handleSetTutorial();
  };

  return (
    <Pressable role="button" aria-label="Lanjut" onPress={goOn} style={styles.layer}>
      <View style={styles.box}>
        <PrimaryText style={styles.text}>
          Pengaturan, Profil, Alamat, dan Menjadi Member
        </PrimaryText>
      </View>
      <View style={styles.tabs}>
        {steps.map(({ name, icon }, index) => (
          <View key={name} aria-hidden={index !== step} style={index !== step && styles.unlit}>
            <View style={styles.circle}>
              <DecorativePicture source={icon} width={25} height={25} color={colors.secondary} />
              <PrimaryTextBold style={styles.name}>{name}</PrimaryTextBold>
            </View>
          </View>
        ))}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  box: {
    position: 'absolute',
    bottom: 90,
    maxWidth: '95%',
    alignSelf: 'center',
    padding: space.md,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  text: { fontSize: 14, textAlign: 'center' },
  tabs: {
    position: 'absolute',
    bottom: 20,
    left: '2.5%',
    width: '95%',
    flexDirection: 'row',
    justifyContent: 'space-around',
  },
  unlit: { opacity: 0 },
  circle: {
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22.5,
    backgroundColor: 'white',
  },
  name: { color: colors.secondary, fontSize: 7 },
});
