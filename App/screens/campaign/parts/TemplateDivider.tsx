import { View } from 'react-native';
import { CampaignDivider } from '@/types/campaign';
import { type CampaignPartProps, currentContentOf } from '../partProps';

/** Room between two parts of a campaign. */
export default function TemplateDivider({ part }: CampaignPartProps) {
  const height = Number.parseInt(currentContentOf(CampaignDivider, part)?.height ?? '', 10);
  return <View style={{ height: height >= 0 ? height : 1 }} />;
}
