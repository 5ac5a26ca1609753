import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { openExternal } from '@/platform/openExternal';
import { eventType, trackMixpanel } from '@/shop/analytics';
import CategoryActions from '@/store/category';
import { useAppDispatch } from '@/store/hooks';
import { dimensions, PrimaryText, space } from '@/theme';
import CaptionedRow from './CaptionedRow';
import ServiceCard from './ServiceCard';
import { servicePageOf } from './servicePages';

/** Describes a brand or service, with a button that opens its own site. */
export default function CategoryService({ navigation, route }: ScreenProps<'CategoryService'>) {
  const { dataCategory } = route.params ?? {};
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (dataCategory === 'CategoryPravo')
      dispatch(CategoryActions.categoryPravoRequest({ company_code: 'PRAVO', url_key: 'pravo' }));
  }, [dispatch, dataCategory]);

  const page = servicePageOf(dataCategory);
  if (!page)
    return (
      <Page header={<HeaderComponent back navigation={navigation} />}>
        <EmptyView text="Halaman ini belum tersedia." />
      </Page>
    );

  const { header, url, buttonLabel, description, image, services, advantages, kinds } = page;
  const open = () => {
    openExternal(url);
    trackMixpanel(eventType.VIEW_BRAND_PAGE, { 'Button Name': `${buttonLabel} ${header}` });
  };
  return (
    <Page
      scroll
      header={<HeaderComponent back navigation={navigation} />}
      footer={<Button fullWidth title={buttonLabel} onPress={open} />}
      style={styles.page}
    >
      <Image source={image} style={styles.picture} />
      <PrimaryText style={styles.text}>{description}</PrimaryText>
      {services?.map((service) => (
        <ServiceCard key={service.title} service={service} />
      ))}
      {advantages && <CaptionedRow items={advantages} />}
      {kinds && <CaptionedRow large title={`Kategori produk ${header}`} items={kinds} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.lg, paddingBottom: space.lg },
  picture: { width: dimensions.width, height: dimensions.width * 0.4, resizeMode: 'contain' },
  text: { paddingHorizontal: space.lg, fontSize: 14, lineHeight: 22, textAlign: 'center' },
});
