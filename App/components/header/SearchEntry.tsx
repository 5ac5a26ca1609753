import type { Ref } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import Icon from '@/kit/icon/Icon';
import DecorativePicture from '@/kit/picture/DecorativePicture';
import { Push } from '@/navigation/NavigationService';
import { PrimaryText, PrimaryTextBold, SecondaryText } from '@/theme';
import type { HeaderProps } from './headerProps';
import ScanButton from './ScanButton';

const logo = require('@/assets/images/domvela/domvela-logo.webp');

interface Props
  extends Pick<HeaderProps, 'search' | 'itmData' | 'urlKey' | 'categoryName' | 'validatepdp'> {
  ref?: Ref<ViewInstance>;
  scan?: boolean;
  scanColor?: string;
  /** Shows the brand's name as text instead of its logo. */
  inWords?: boolean;
  /** Replaces the usual way to open the search screen. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const shorten = (keyword: string) => (keyword.length > 20 ? `${keyword.slice(0, 17)}...` : keyword);

/** Looks like a search field and opens the search screen. */
export default function SearchEntry({
  ref,
  search,
  itmData,
  urlKey,
  categoryName,
  validatepdp,
  scan,
  scanColor,
  inWords,
  onPress,
  style,
}: Props) {
  const searchKeyword = typeof search === 'string' ? search : '';

  const openSearch = () => {
    validatepdp?.();
    Push(
      'SearchPage',
      { searchKeyword, itmData, urlKey, categoryName, referrerPage: 'pcp' },
      'headerSearch',
    );
  };

  return (
    <View style={[styles.field, style]}>
      <Pressable
        ref={ref}
        role="button"
        aria-label={searchKeyword ? `Cari, ${searchKeyword}` : 'Cari di Domvela'}
        hitSlop={4}
        onPress={onPress ?? openSearch}
        style={styles.entry}
      >
        <Icon name="search" size={18} />
        {searchKeyword ? (
          <SecondaryText allowFontScaling={false} numberOfLines={1} style={styles.keyword}>
            {shorten(searchKeyword)}
          </SecondaryText>
        ) : (
          <View style={styles.line}>
            <PrimaryText allowFontScaling={false} style={styles.words}>
              Cari
            </PrimaryText>
            <View style={styles.brand}>
              <PrimaryText allowFontScaling={false} style={styles.words}>
                di
              </PrimaryText>
              {inWords ? (
                <PrimaryTextBold allowFontScaling={false} style={styles.words}>
                  Domvela
                </PrimaryTextBold>
              ) : (
                <DecorativePicture source={logo} width={62} height={14} />
              )}
            </View>
          </View>
        )}
      </Pressable>
      {scan && <ScanButton color={scanColor} />}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    // Lies above the neighbouring buttons, whose `hitSlop` overlaps this field.
    zIndex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 20,
    backgroundColor: 'white',
  },
  entry: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
  },
  keyword: { flexShrink: 1, fontSize: 14 },
  // Where "di Domvela" has no room, it wraps into a second line, which is hidden.
  line: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', height: 20, overflow: 'hidden' },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { marginRight: 4, fontSize: 14, lineHeight: 20 },
});
