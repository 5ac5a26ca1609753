import { css, escaped, points } from '../../lib/css.mjs';
import { heightsOf } from '../../nodePhone/layout/fonts.mjs';
import { isDrawing, isField, isShown, isText, isWindow } from '../../nodePhone/layout/kinds.mjs';
import { browserStyles } from './browserStyles.mjs';

/** The default styles of React Native for Web. */
export const PLAIN_STYLES = `
  body, div { display: flex; flex-direction: column; position: relative }
  body { margin: 0; height: 100vh; overflow: hidden }
  div, p { box-sizing: border-box; flex-shrink: 0; min-width: 0; min-height: 0; border: 0 solid }
  div { align-content: flex-start }
  p { display: -webkit-box; -webkit-box-orient: vertical; position: relative; margin: 0;
    white-space: pre-wrap; overflow-wrap: anywhere }
  i { display: inline-block }`;

/** A screen as HTML that a browser lays out, and the view of each element, in the same order. */
export function browserMarkup(views, layout) {
  const elementViews = [];

  function runMarkup({ text, font, view }) {
    if (view)
      return `<i style="${css({ width: points(view.width), height: points(view.height) })}"></i>`;
    const { ascent, descent } = heightsOf(font);
    const look = {
      font: `${font.size}px/${ascent + descent}px '${font.family}'`,
      'letter-spacing': points(font.spacing),
    };
    return `<span style="${css(look)}">${escaped(text)}</span>`;
  }

  function markup(view) {
    if (!isShown(view)) return '';
    elementViews.push(view);
    const { props } = view;
    let styles = browserStyles(props);
    if (isWindow(view)) styles += ';position:fixed;inset:0';
    if (isText(view)) {
      const { width, height } = layout.frameOf(view);
      // Only phones shrink a text to fit, so it gets the size that it has on phones.
      if (props.adjustsFontSizeToFit) styles += `;width:${width}px;height:${height}px;flex:none`;
      else if (props.numberOfLines)
        styles += `;overflow:hidden;-webkit-line-clamp:${props.numberOfLines}`;
      return `<p style="${styles}">${layout.linesOf(view).runs.map(runMarkup).join('')}</p>`;
    }
    if (isDrawing(view)) return `<div style="${styles}"></div>`;
    const inner = isField(view)
      ? `<i style="flex-shrink:0;height:${layout.linesOf(view).height}px"></i>`
      : view.children.map(markup).join('');
    return `<div style="${styles}">${inner}</div>`;
  }
  return { markup: views.map(markup).join(''), elementViews };
}
