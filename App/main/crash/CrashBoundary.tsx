import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { crashReports } from '@/platform/crashReports';
import { countFailure } from '@/store/failures';
import { PrimaryText, SecondaryTextMedium, space } from '@/theme';
import { store } from '../runningStore';

interface Props {
  onCrash: () => void;
  children: ReactNode;
}

/** Reports an error that a screen has thrown while it rendered, and offers to restart them all. */
export default class CrashBoundary extends Component<Props> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError = () => ({ hasCrashed: true });

  override componentDidCatch(error: unknown) {
    crashReports.crashed(error);
    countFailure(store).catch(() => {});
    this.props.onCrash();
  }

  override render() {
    if (!this.state.hasCrashed) return this.props.children;
    return (
      <View style={styles.page}>
        <SecondaryTextMedium role="heading" style={styles.title}>
          Maaf, terjadi kesalahan
        </SecondaryTextMedium>
        <PrimaryText style={styles.text}>
          Aplikasi berhenti tiba-tiba. Keranjang dan data Anda tetap tersimpan.
        </PrimaryText>
        <Button title="Buka Kembali" onPress={() => this.setState({ hasCrashed: false })} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: space.lg,
    padding: space.xl,
    backgroundColor: 'white',
  },
  title: { fontSize: 18, textAlign: 'center' },
  text: { textAlign: 'center' },
});
