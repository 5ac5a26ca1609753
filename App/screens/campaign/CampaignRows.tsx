import { StyleSheet, View } from 'react-native';
import LaterSection from '@/kit/section/LaterSection';
import { dimensions } from '@/theme';
import CampaignPart from './CampaignPart';
import { type CampaignPage, cellSizeOf } from './partProps';
import { type CampaignRow, rowsOf } from './rows';

interface Props {
  entries: CampaignRow['entries'];
  page: CampaignPage;
}

const { width, height } = dimensions;

/** The parts of a campaign from top to bottom, each built when it comes near the screen. */
export default function CampaignRows({ entries, page }: Props) {
  return (
    <>
      {rowsOf(entries, width).map(({ entries: rowEntries, expectedHeight, top }) => (
        <LaterSection
          key={rowEntries[0]?.key}
          expectedHeight={expectedHeight}
          isFirst={top < height}
        >
          <View style={rowEntries.length > 1 && styles.row}>
            {rowEntries.map(({ key, part }) => (
              <View key={key} style={{ width: cellSizeOf(part, width).width }}>
                <CampaignPart part={part} page={page} />
              </View>
            ))}
          </View>
        </LaterSection>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
