import { css, escaped, points } from '../lib/css.mjs';
import { isDrawing, isField, isShown, isText, isWindow } from '../nodePhone/layout/kinds.mjs';
import { colorOf } from './colors.mjs';
import { svgMarkup } from './svgMarkup.mjs';

/** Views that native code draws, such as maps: shown as a grey field with the view's name. */
const NATIVE =
  /WebView|Maps?View|Camera|Lottie|ProgressBar|ActivityIndicator|Switch|DateTimePicker/;
const FITS = { stretch: 'fill', center: 'none', repeat: 'none' };
const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];
const SIDES = ['Top', 'Right', 'Bottom', 'Left'];

/** The address at which the drawn page requests a picture, wherever that comes from. */
const pictureUrl = (uri) => `/picture?${encodeURIComponent(uri)}`;

function transformOf({ transform, transformOrigin }) {
  if (!Array.isArray(transform)) return {};
  const steps = transform.flatMap(Object.entries).map(([name, value]) => {
    if (name === 'matrix') return `matrix3d(${value})`;
    return `${name}(${name.startsWith('translate') ? points(value) : value})`;
  });
  return { transform: steps.join(' '), 'transform-origin': transformOrigin?.map(points).join(' ') };
}

const shadowOf = ({ boxShadow }) =>
  boxShadow
    ?.map(({ offsetX = 0, offsetY = 0, blurRadius = 0, spreadDistance = 0, color, inset }) =>
      [
        inset && 'inset',
        ...[offsetX, offsetY, blurRadius, spreadDistance].map(points),
        colorOf(color),
      ]
        .filter(Boolean)
        .join(' '),
    )
    .join();

function gradientOf({ colors, locations, startPoint = [0.5, 0], endPoint = [0.5, 1] }, frame) {
  if (!colors) return undefined;
  const across = (endPoint[0] - startPoint[0]) * frame.width;
  const down = (endPoint[1] - startPoint[1]) * frame.height;
  const stops = colors.map((color, index) =>
    [colorOf(color), locations && `${locations[index] * 100}%`].filter(Boolean).join(' '),
  );
  return `linear-gradient(${Math.atan2(across, -down)}rad, ${stops})`;
}

/** For a gradient, Android gets its four radii in a list, each one twice. */
const radiusOf = ({ borderRadii, borderRadius = 0, ...props }) =>
  CORNERS.map((corner, index) =>
    points(borderRadii?.[2 * index] ?? props[`border${corner}Radius`] ?? borderRadius ?? 0),
  ).join(' ');

function borderMarkup(props) {
  const widths = SIDES.map((side) => props[`border${side}Width`] ?? props.borderWidth ?? 0);
  if (!widths.some(Boolean)) return '';
  const colors = SIDES.map((side) =>
    colorOf(props[`border${side}Color`] ?? props.borderColor ?? 0xff000000),
  );
  const look = {
    'border-style': props.borderStyle ?? 'solid',
    'border-width': widths.map(points).join(' '),
    'border-color': colors.join(' '),
    'border-radius': radiusOf(props),
  };
  return `<i style="inset:0;${css(look)}"></i>`;
}

function pictureMarkup({ source, src, tintColor, contentFit, resizeMode }) {
  const [first] = [source ?? src].flat();
  const uri = first?.uri ?? first;
  if (!uri) return '';
  const mode = contentFit ?? resizeMode ?? 'cover';
  const fit = FITS[mode] ?? mode;
  const url = pictureUrl(uri);
  if (!tintColor) return `<img src="${url}" style="object-fit:${fit}">`;
  const mask = `url('${url}') center/${fit === 'fill' ? '100% 100%' : fit} no-repeat`;
  return `<i style="inset:0;background:${colorOf(tintColor)};mask:${mask}"></i>`;
}

/** A screen as HTML that looks the same. Everything has a fixed position, as on the phone. */
export function phoneMarkup(views, layout) {
  const windows = [];

  function textMarkup(view) {
    const { props } = view;
    const { lines, height, room } = layout.linesOf(view);
    const offset = isField(view) && !props.multiline ? (room.height - height) / 2 : 0;
    const alignment = { center: 0.5, right: 1 }[props.textAlign] ?? 0;
    const inline = [];
    const words = lines.flatMap(({ pieces, width, baseline }) =>
      pieces.map(({ run, text, x }) => {
        const left = room.left + (room.width - width) * alignment + x;
        const foot = room.top + offset + baseline;
        if (run.view) {
          inline.push(markup(run.inline, { x: left, y: foot - run.view.height }));
          return '';
        }
        const look = {
          font: `${run.font.size}px "${run.font.family}"`,
          fill: colorOf(run.color ?? 0xff000000),
          'letter-spacing': points(run.font.spacing),
          'text-decoration': run.ruled,
        };
        return `<text x="${left}" y="${foot}" style='${css(look)}'>${escaped(text)}</text>`;
      }),
    );
    return `<svg width="100%" height="100%">${words.join('')}</svg>${inline.join('')}`;
  }

  function contents(view) {
    const { name, props, children } = view;
    if (isText(view) || isField(view)) return textMarkup(view);
    if (isDrawing(view)) return svgMarkup(view);
    if (name.includes('Image')) return pictureMarkup(props);
    if (NATIVE.test(name)) return `<b>${name}</b>`;
    const { x, y } = layout.scrolledBy(view);
    const inner = children.map((child) => markup(child)).join('');
    return x || y ? `<i style="inset:0;translate:${-x}px ${-y}px">${inner}</i>` : inner;
  }

  function markup(view, position) {
    if (!isShown(view)) return '';
    if (isWindow(view) && !windows.includes(view)) {
      windows.push(view);
      return '';
    }
    const { props } = view;
    const frame = { ...layout.frameOf(view), ...position };
    const look = {
      left: points(frame.x),
      top: points(frame.y),
      width: points(frame.width),
      height: points(frame.height),
      'z-index': props.zIndex ?? 0,
      background:
        gradientOf(props, frame) ?? (props.backgroundColor && colorOf(props.backgroundColor)),
      'border-radius': radiusOf(props),
      'box-shadow': shadowOf(props),
      opacity: props.opacity,
      overflow:
        isField(view) || ['hidden', 'scroll'].includes(props.overflow) ? 'hidden' : undefined,
      ...transformOf(props),
    };
    return `<div style="${css(look)}">${borderMarkup(props)}${contents(view)}</div>`;
  }

  let page = views.map((view) => markup(view)).join('');
  // A dialog covers the whole app, wherever it is in the tree, and may contain another one.
  for (const window of windows) page += markup(window, { x: 0, y: 0 });
  return page;
}
