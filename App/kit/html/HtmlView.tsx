import { type StyleProp, View, type ViewStyle } from 'react-native';
import { drawBlocks, type Look } from './drawBlocks';
import { parseHtml } from './parseHtml';

export type { HtmlElement } from './parseHtml';
export type { HtmlStyles } from './styles';

interface Props extends Look {
  html: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows HTML of the back end with the app's own parts; nothing in it runs. */
export default function HtmlView({ html, style, ...look }: Props) {
  return <View style={style}>{drawBlocks(parseHtml(html), {}, look)}</View>;
}
