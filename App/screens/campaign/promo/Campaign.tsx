import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import ProductFilter from '@/components/catalogue/filter/ProductFilter';
import ListPills, { type Columns } from '@/components/catalogue/ListPills';
import { useCatalogueList } from '@/components/catalogue/list/useCatalogueList';
import type { CatalogueListContext } from '@/components/catalogue/listContext';
import { defaultFilterAndSort, isFiltered } from '@/components/catalogue/listQuery';
import ProductListFallback from '@/components/catalogue/ProductListFallback';
import ProductSortPicker from '@/components/catalogue/ProductSortPicker';
import { skuOf } from '@/components/productCard/facts';
import ProductCell from '@/components/productCard/grid/ProductCell';
import ProductGrid from '@/components/productCard/grid/ProductGrid';
import type { WishlistMessages } from '@/components/productCard/wishlist/useWishlistMessages';
import { usePages } from '@/http/usePages';
import ListFoot from '@/kit/list/ListFoot';
import { SectionEventsContext } from '@/kit/section/sectionEvents';
import { useSectionPage } from '@/kit/section/useSectionPage';
import type { RootState } from '@/store/records';
import type { ProductListItem } from '@/types/product';
import CampaignBackground from '../CampaignBackground';
import CampaignRows from '../CampaignRows';
import CampaignWait from '../CampaignWait';
import { campaignPages } from '../campaignPages';
import MissingCampaign from '../MissingCampaign';
import { type CampaignPage, isCampaignOver } from '../partProps';
import { type CampaignLink, closingList } from './campaignLink';
import { isNewCustomer } from './isNewCustomer';
import NearMark from './NearMark';
import { useCampaignRecommendations } from './useCampaignRecommendations';

interface Props {
  link: CampaignLink;
  messages: WishlistMessages;
}

const noProducts: ProductListItem[] = [];

/** The parts of a campaign and, once they all are there, the products that it ends with. */
export default function Campaign({ link, messages }: Props) {
  const store = useStore<RootState>();
  const [source] = useState(() => campaignPages(link, () => isNewCustomer(store)));
  const { entries, fetching, isComplete, error, isRefused, more, refresh } = usePages(source);
  const firstEntry = entries[0];
  const template = entries.at(-1)?.template;
  const recommendationRes = useCampaignRecommendations(template);

  // Any page of the campaign may name the products that it ends with.
  const closingTemplate = entries.find((entry) => entry.template.product_category)?.template;
  const category =
    firstEntry && closingTemplate ? closingList(link, closingTemplate, firstEntry.round) : null;
  const { list, actions } = useCatalogueList(category);
  const { handler, entries: products, total } = list;
  const [columns, setColumns] = useState<Columns>(2);
  /** The last refresh round whose parts have all loaded, or have failed to. */
  const [finishedRound, setFinishedRound] = useState(0);
  const { page: sections, handleLayout, handleScroll } = useSectionPage();

  if (!firstEntry) return <CampaignWait error={error} isRefused={isRefused} onRetry={more} />;
  if (isComplete && !category && isCampaignOver(entries)) return <MissingCampaign />;

  const page: CampaignPage = {
    event: link.itmData?.itm_campaign || link.urlKey,
    from: link.urlKey,
    fromArticle: link.fromArticle,
    companyCode: link.companyCode,
    urlKey: category?.urlKey || link.urlKey,
    micrositeName: template?.url,
    date: link.date,
    time: link.time,
    recommendationRes,
    toggleWishlist: messages.tellWithWishlistLink,
    callSnackbar: messages.tell,
  };

  // The products wait for the campaign's last part, which would push them down. Once shown, they
  // stay.
  if ((isComplete || error) && finishedRound !== firstEntry.round)
    setFinishedRound(firstEntry.round);
  const hasProducts = Boolean(category) && finishedRound === firstEntry.round;
  const isBusy = list.fetching || list.fetchingDetail;
  // The campaign itself may set the brand, and its list ignores delivery methods.
  const isNarrowed = isFiltered({ ...handler, brands: [], deliveryMethodParams: '' });
  const context: CatalogueListContext = {
    handler,
    setHandler: actions.setHandler,
    dataProduct: { total, products },
    fetchingProduct: isBusy,
    isFiltered: isNarrowed,
    dataCategoryDetail: list.detail,
    urlKey: category?.urlKey,
  };
  return (
    <SectionEventsContext value={sections}>
      <CampaignBackground background={template?.background} />
      <ProductGrid
        rows={hasProducts ? products : noProducts}
        columns={columns}
        keyOf={(item, index) => `${skuOf(item)} ${index}`}
        hasLongHeader
        header={
          <View onLayout={handleLayout}>
            <CampaignRows entries={entries} page={page} />
            {!isComplete && (
              <>
                {/* After a failure, the products show: only a tap on “Coba Lagi” may push them down. */}
                {!(error && hasProducts) && <NearMark key={entries.at(-1)?.key} onNear={more} />}
                {!(error && isRefused) && (
                  <ListFoot fetching={fetching} hasFailed={Boolean(error)} onRetry={more} />
                )}
              </>
            )}
            {hasProducts && (
              <View style={styles.white}>
                <ListPills columns={columns} onColumns={setColumns}>
                  <ProductFilter {...context} />
                  <ProductSortPicker {...context} />
                </ListPills>
              </View>
            )}
          </View>
        }
        empty={
          hasProducts ? (
            <View style={styles.white}>
              <ProductListFallback
                isBusy={isBusy}
                list={list}
                onRetry={actions.retry}
                isFiltered={isNarrowed}
                resetProductsHandler={() => actions.setHandler(defaultFilterAndSort)}
                toggleWishlist={page.toggleWishlist}
              />
            </View>
          ) : undefined
        }
        footer={
          hasProducts && products.length ? (
            <ListFoot
              fetching={list.fetching}
              hasFailed={Boolean(list.error)}
              onRetry={actions.retry}
            />
          ) : null
        }
        onEnd={hasProducts ? actions.more : undefined}
        nearEnd={0.1}
        onSight={actions.reportVisible}
        onRefresh={refresh}
        onScroll={handleScroll}
      >
        {(item) => (
          <ProductCell
            columns={columns}
            itemData={item}
            itmData={link.itmData}
            wishlistRequest={page.toggleWishlist}
          />
        )}
      </ProductGrid>
    </SectionEventsContext>
  );
}

const styles = StyleSheet.create({ white: { backgroundColor: 'white' } });
