import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { eventType, trackMixpanel } from '@/library/analytics';
import { UpperFirst } from '@/library/format';
import { useAppSelector } from '@/store/hooks';
import { colors, PrimaryText, radii, SecondaryTextBold, space, TertiaryTextMedium } from '@/theme';
import Button from '../../Button';
import DeliveryInfoContent from '../../delivery/DeliveryInfoContent';
import ShippingLocation from '../../delivery/ShippingLocation';
import { useDistrict } from '../../delivery/useDistrict';
import Icon from '../../icon/Icon';
import LabeledCheckBox from '../../LabeledCheckBox';
import Lottie from '../../Lottie';
import EasyModal, { type EasyModalRef } from '../../modal/EasyModal';
import FilterSection from './FilterSection';
import {
  deliveryMethods,
  emptyChoice,
  type FilterChoice,
  type FilterGroups,
  groupNames,
  isInvalidPrice,
} from './filterChoice';
import PriceRangeFilter from './PriceRangeFilter';

interface Props {
  initial: FilterChoice;
  groups: FilterGroups;
  isLoading: boolean;
  /** The list is being asked for with the choice. */
  isApplying: boolean;
  onApply: (choice: FilterChoice) => void;
  onClose: () => void;
}

/** What the shopper ticks and types before "Terapkan". */
export default function FilterPanel({
  initial,
  groups,
  isLoading,
  isApplying,
  onApply,
  onClose,
}: Props) {
  const [choice, setChoice] = useState(initial);
  const information = useRef<EasyModalRef>(null);
  const { district } = useDistrict();
  const express = useAppSelector(({ misc }) => misc.expressDelivery);
  const change = (changes: Partial<FilterChoice>) => setChoice((now) => ({ ...now, ...changes }));

  const hasSameDay = express?.same_day === '1';
  const hasInstant = express?.instant_delivery === '1';
  const place = [district.province, district.city, district.kecamatan];

  return (
    <>
      <View style={styles.bar}>
        <Pressable
          role="button"
          hitSlop={12}
          onPress={() => setChoice(emptyChoice)}
          style={styles.side}
        >
          <TertiaryTextMedium style={styles.link}>Reset</TertiaryTextMedium>
        </Pressable>
        <SecondaryTextBold role="heading" style={styles.title}>
          Filter
        </SecondaryTextBold>
        <Pressable
          role="button"
          aria-label="Tutup"
          hitSlop={12}
          onPress={onClose}
          style={[styles.side, styles.right]}
        >
          <Icon name="close" color={colors.secondary} />
        </Pressable>
      </View>
      {isLoading ? (
        <View style={styles.loading}>
          <Lottie />
        </View>
      ) : (
        <>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <View style={[styles.card, styles.tinted]}>
              <SecondaryTextBold style={styles.heading}>
                Lokasi Pengiriman / Pengambilan
              </SecondaryTextBold>
              <PrimaryText style={styles.text}>
                {place.map(({ name }) => UpperFirst(name)).join(', ')}
              </PrimaryText>
              <ShippingLocation fromFilter />
            </View>
            <PriceRangeFilter
              minPrice={choice.minPrice}
              maxPrice={choice.maxPrice}
              onChange={change}
            />
            <View style={styles.card}>
              <SecondaryTextBold role="heading" style={styles.heading}>
                Dukungan Pengiriman
              </SecondaryTextBold>
              {hasSameDay && (
                <LabeledCheckBox
                  text="Sameday Delivery"
                  color={colors.secondary}
                  selected={choice.sameDay}
                  onPress={() => change({ sameDay: !choice.sameDay })}
                />
              )}
              {hasInstant && (
                <LabeledCheckBox
                  text="Instant Delivery"
                  color={colors.secondary}
                  selected={choice.instant}
                  onPress={() => change({ instant: !choice.instant })}
                />
              )}
              {deliveryMethods.map(({ name, method }) => {
                const isTicked = choice.methods.includes(method);
                return (
                  <LabeledCheckBox
                    key={method}
                    text={name}
                    color={colors.secondary}
                    selected={isTicked}
                    onPress={() =>
                      change({
                        methods: isTicked
                          ? choice.methods.filter((each) => each !== method)
                          : [...choice.methods, method],
                      })
                    }
                  />
                );
              })}
              <Pressable
                role="button"
                onPress={() => {
                  trackMixpanel(eventType.CLICK_INFORMASI_PENGIRIMAN_DI_FILTER);
                  information.current?.setModal(true);
                }}
                style={styles.information}
              >
                <TertiaryTextMedium style={styles.link}>
                  {'Informasi pengiriman '}
                </TertiaryTextMedium>
                <Icon name="help-circle" size={18} color={colors.tertiary} />
              </Pressable>
              {!hasSameDay && !hasInstant && (
                <PrimaryText style={styles.text}>
                  Untuk saat ini pengiriman Sameday & Instant hanya support di area Jakarta
                </PrimaryText>
              )}
            </View>
            {groupNames.map(
              (name) =>
                groups[name].length > 0 && (
                  <FilterSection
                    key={name}
                    name={name}
                    filterData={groups[name]}
                    selected={choice[name]}
                    onChange={(selected) => change({ [name]: selected })}
                  />
                ),
            )}
          </ScrollView>
          <EasyModal ref={information} close withPadding title="Informasi Pengiriman">
            <ScrollView>
              <DeliveryInfoContent />
            </ScrollView>
          </EasyModal>
          <View style={styles.foot}>
            <Button
              fullWidth
              title="Terapkan"
              busy={isApplying}
              onPress={() => {
                if (!isInvalidPrice(choice)) onApply(choice);
              }}
            />
          </View>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  side: { width: 60 },
  right: { alignItems: 'flex-end' },
  title: { flex: 1, fontSize: 18, textAlign: 'center' },
  link: { fontSize: 13 },
  loading: { flex: 1, justifyContent: 'center' },
  content: { gap: space.xl, padding: space.lg },
  card: { gap: space.xs },
  tinted: {
    gap: space.sm,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: colors.lightBlue,
  },
  heading: { fontSize: 16 },
  text: { fontSize: 13, lineHeight: 20 },
  information: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  foot: { padding: space.lg, borderTopWidth: 1, borderTopColor: colors.lightGrey },
});
