import type { screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';

export type View = Extract<ReturnType<typeof screen.toJSON>, { type: string }>;
type Drawn = View | View[] | string | null;

const isVoiceOver = Platform.OS === 'ios';

const isHidden = ({ props }: View) => props['aria-hidden'] === true;

const isOperable = ({ type, props }: View) =>
  type === 'TextInput' || Boolean(type === 'Text' ? props.onPress : props.onClick);

/** Whether the reader's focus stops at a view, whose content it then reads as one text. */
function isStop(view: View) {
  const { type, props } = view;
  if (type === 'TextInput') return true;
  if (type !== 'Text') return props.accessible === true && !(type === 'Image' && isHidden(view));
  return isVoiceOver ? props.accessible !== false : isOperable(view);
}

/** All views inside a view that aren't hidden. */
const within = ({ children }: View): View[] =>
  (children ?? []).flatMap((child) =>
    typeof child === 'string' || isHidden(child) ? [] : [child, ...within(child)],
  );

/** The name that the screen reader reads for a view: its label, or else the texts inside. */
function nameOf(view: View): string {
  const { type, props, children } = view;
  // For a field, TalkBack reads its text and its placeholder in place of its label.
  const written =
    type === 'TextInput' && [props.value, props.placeholder].filter(Boolean).join(' ');
  if (!isVoiceOver && written) return written;
  const label = props['aria-label'] ?? props.accessibilityLabel ?? props.placeholder;
  if (label) return label;
  const words = (children ?? []).map((child) =>
    typeof child === 'string' ? child : isHidden(child) ? '' : nameOf(child),
  );
  return words.join(' ').trim();
}

/** An old price that is only struck through sounds like the current one. */
const isStruck = (view: View) =>
  StyleSheet.flatten(view.props.style)?.textDecorationLine === 'line-through';

/** The roles that React Native's Android code has words for. */
const NAMED = /^(alert|heading|img|list|menu|progressbar|radiogroup|tablist|timer|toolbar)$/;

/**
 * TalkBack also stops at a group that has a name. React Native names a group with a role alone by
 * all of its texts: TalkBack reads that name, and then each text again.
 */
function saidTwice(view: View) {
  const { role, ...props } = view.props;
  if (isVoiceOver || isStop(view) || view.type !== 'View') return [];
  const loose = (part: View): View[] =>
    (part.children ?? []).flatMap((child) =>
      typeof child === 'string' || isHidden(child) || isOperable(child) || child.props.accessible
        ? []
        : child.type === 'Text'
          ? [child]
          : loose(child),
    );
  const words = loose(view).map(nameOf).filter(Boolean);
  const name = props['aria-label'] ?? props.accessibilityLabel;
  const isTwice = name ? words.includes(name) : NAMED.test(role) && words.length > 0;
  return isTwice ? [`${role} "${name ?? words}" is read twice`] : [];
}

/** Texts that are hidden from the reader, and that no label nearby repeats. */
function lostTexts(view: View, beside: string[]) {
  const stops = [view, ...within(view)].filter(isStop);
  const said = [...beside, ...stops.map(nameOf)];
  // TalkBack also reads the text that labels a field.
  const labels = stops.map(({ props }) => props.accessibilityLabelledBy);
  return (view.children ?? []).flatMap((child) => {
    const isLost = typeof child !== 'string' && child.type === 'Text' && isHidden(child);
    const words = isLost && !labels.includes(child.props.nativeID) && nameOf(child);
    return words && /\w/.test(words) && !said.some((name) => name.includes(words))
      ? [`Nothing says "${words}"`]
      : [];
  });
}

/**
 * What is wrong with a screen for a screen reader: VoiceOver on iPhones, TalkBack on Android.
 * `beside` are the names of the controls around it, such as the link behind a whole row.
 */
export function screenReaderFaults(drawn: Drawn, beside: string[] = []): string[] {
  if (!drawn || typeof drawn === 'string') return [];
  if (Array.isArray(drawn)) return drawn.flatMap((view) => screenReaderFaults(view));
  const { type, props } = drawn;
  const name = nameOf(drawn);
  const here = `${type} "${name || JSON.stringify(props.style)}"`;

  // For VoiceOver, `aria-hidden` hides only a view's content, such as a text, not the view itself.
  if (isHidden(drawn))
    return isVoiceOver && type !== 'Text' && isStop(drawn) ? [`${here} is hidden, but read`] : [];

  const faults: string[] = [];
  const controls = within(drawn).filter(isOperable);
  if (isStop(drawn) && !name) faults.push(`${here} has no name`);
  if (type === 'Text') {
    if (
      [drawn, ...within(drawn)].some(isStruck) &&
      !props['aria-label'] &&
      !props.accessibilityLabel
    )
      faults.push(`Nothing says that ${here} is struck through`);
    // Inside a text, TalkBack finds only links. A text with `onPress` and no role counts as one.
    const lost = isVoiceOver
      ? []
      : controls.filter(({ props }) => (props.role ?? 'link') !== 'link');
    return [...faults, ...lost.map((control) => `"${nameOf(control)}" in ${here} is no link`)];
  }
  if (isVoiceOver && isStop(drawn))
    // VoiceOver doesn't reach controls inside an accessible element.
    return [...faults, ...controls.map((one) => `"${nameOf(one)}" is out of reach in ${here}`)];
  // VoiceOver ignores the label of a view that isn't `accessible`.
  const isPicture = type === 'Image' || type === 'View';
  if (isVoiceOver && isPicture && props['aria-label'] && !within(drawn).some(isStop))
    return [`${here} is not accessible`];
  const children = drawn.children ?? [];
  const names = children.flatMap((child) =>
    typeof child !== 'string' && isStop(child) ? nameOf(child) : [],
  );
  return [
    ...faults,
    ...saidTwice(drawn),
    ...lostTexts(drawn, beside),
    ...children.flatMap((child) => screenReaderFaults(child, [...beside, ...names])),
  ];
}
