import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import AppConfig from '@/config/AppConfig';
import TextField from '@/kit/controls/TextField';
import Icon from '@/kit/icon/Icon';
import Answer from '@/kit/page/Answer';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import { Navigate, ReturnTo } from '@/navigation/NavigationService';
import { asGroup } from '@/platform/screenReader';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { space } from '@/theme';
import type { StoreLocation as Store } from '@/types/store';
import HeaderComponent from '../header/HeaderComponent';
import StoreRow from './StoreRow';
import StoresLoading from './StoresLoading';
import { distanceText, storesNamed } from './storeRows';
import { useNearestStores } from './useNearestStores';

interface Props {
  /**
   * "nearest-stores" adds a search field. Any other title gives the store picker of the scanner.
   */
  title?: string;
  /** Closes the picker. */
  setParentState?: (change: { modalFullVisible: boolean }) => void;
  /** Shown below the stores once those have loaded or failed, so that they don't push it down. */
  children?: ReactNode;
}

/** A visit is reported after this many milliseconds; a shorter one isn't. */
const PAUSE = 100;

const emptyView = (
  <EmptyView
    picture={require('@/assets/images/domvela/store-not-detected.webp')}
    title="Store yang Anda cari tidak ditemukan"
    text="Cek kembali nama pencarian Anda"
  />
);

/** The nearest stores, each with a button for the map and one to start shopping there. */
export default function StoreLocation({ title, setParentState, children }: Props) {
  const isPicker = title !== 'nearest-stores';
  const { nearest, all, shopper, load } = useNearestStores();
  const [text, setText] = useState('');
  const stores = text ? all.data && storesNamed(all.data, text) : nearest.data;
  const error = text ? all.err : nearest.err;
  const isAnswered = Boolean(stores ?? error);

  useInFrontEffect(() => {
    const timer = setTimeout(() => trackMixpanel(eventType.STORE_LOCATOR), PAUSE);
    return () => clearTimeout(timer);
  });

  const start = ({ store_code, modified_name }: Store) => {
    // The picker may lie over the scanner itself, or over a page that was opened from there.
    const open = isPicker ? ReturnTo : Navigate;
    open('ScanPage', { itemData: `${AppConfig.newRetailDynamicLink}${store_code}` });
    setParentState?.({ modalFullVisible: false });
    trackMixpanel(eventType.MULAI_BELANJA, { 'Store Name': modified_name });
  };

  const body = (
    <>
      <Answer
        data={stores}
        error={error}
        onRetry={load}
        loading={<StoresLoading />}
        isEmpty={(list) => list.length === 0}
        empty={emptyView}
      >
        {(list) => (
          <View {...asGroup('list')} style={styles.list}>
            {list.map((store) => (
              <StoreRow
                key={store.store_code}
                store={store}
                // The picker shows only distances that the back end sends.
                distance={distanceText(store, isPicker ? null : shopper)}
                onStart={() => start(store)}
              />
            ))}
          </View>
        )}
      </Answer>
      {isAnswered && children}
    </>
  );
  if (isPicker)
    return (
      <Page
        scroll
        header={
          <HeaderComponent
            back
            pageName="Pilih Store"
            leftAction={() => setParentState?.({ modalFullVisible: false })}
          />
        }
      >
        {body}
      </Page>
    );
  return (
    <View>
      <View style={styles.search}>
        <TextField
          label="Cari Store"
          labelInside
          value={text}
          onChangeText={setText}
          enterKeyHint="search"
          end={<Icon name="search" size={20} />}
        />
      </View>
      {body}
    </View>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: space.lg },
  list: { paddingHorizontal: space.lg },
});
