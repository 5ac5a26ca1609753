import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import { PromoTimeSlot } from '@/types/campaign';
import { list } from '@/types/readers';
import { type CampaignPartProps, currentContentOf } from '../partProps';
import SlotProducts from './SlotProducts';
import SlotTabs from './SlotTabs';
import SlotVouchers from './SlotVouchers';
import { layoutOf, openSlotOf } from './timeSlots';

/** What is on offer at certain hours of the day. */
export default function TimeSlotPromo({ part, page }: CampaignPartProps) {
  const slots = currentContentOf(list(PromoTimeSlot), part) ?? [];
  const [slotIndex, setSlotIndex] = useState(() => openSlotOf(slots));
  const [isExpanded, setIsExpanded] = useState(false);
  const slot = slots[slotIndex];
  if (!slot) return null;

  const { hasVouchers, isInRow, isCut } = layoutOf(part);
  const source = hasVouchers ? 'promo-voucher' : 'promo-product';
  const itmData = { itm_campaign: page.event, itm_source: `${source}-${page.event}` };
  const offer = { slot, isInRow, itmData, page };
  return (
    <View style={styles.promo}>
      {slots.length > 1 && <SlotTabs slots={slots} selected={slotIndex} onSelect={setSlotIndex} />}
      {/* The key makes the row of another slot begin at its first entry. */}
      <View key={slotIndex}>
        {hasVouchers ? (
          <SlotVouchers {...offer} />
        ) : (
          <SlotProducts
            {...offer}
            isExpanded={!isCut || isExpanded}
            onExpandedChange={isCut ? setIsExpanded : null}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  promo: { gap: space.md, paddingVertical: space.md, backgroundColor: 'white' },
});
