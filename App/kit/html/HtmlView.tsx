import { type StyleProp, View, type ViewStyle } from 'react-native';
import { drawBlocks, type Look } from './drawBlocks';
import { parseHtml } from './parseHtml';

export type { HtmlElement } from './parseHtml';
export type { HtmlStyles } from './styles';

interface Props extends Look {
  html: string;
  style?: StyleProp<ViewStyle>;
}

/** Renders the back end's HTML with the app's own components. Its scripts never run. */
export default function HtmlView({ html, style, ...look }: Props) {
  return <View style={style}>{drawBlocks(parseHtml(html), {}, look)}</View>;
}
