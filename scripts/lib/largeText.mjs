/**
 * Runs in the page: shows its texts as a phone with the largest texts does. Browsers know nothing of
 * a text that keeps its size, or that shrinks to fit its line; React still has what it was given.
 */
export function enlargeTexts() {
  const LARGEST = 1.4;
  const givenTo = (element) => {
    const key = Object.keys(element).find((name) => name.startsWith('__reactFiber$'));
    const given = {};
    for (let part = element[key]?.return; part && typeof part.type !== 'string'; part = part.return)
      for (const name of ['allowFontScaling', 'maxFontSizeMultiplier', 'adjustsFontSizeToFit'])
        given[name] ??= part.memoizedProps?.[name];
    return given;
  };
  const texts = [...document.querySelectorAll('[dir=auto], [dir=auto] span, input, textarea')].map(
    (element) => {
      const { allowFontScaling, maxFontSizeMultiplier, adjustsFontSizeToFit } = givenTo(element);
      const { fontSize, lineHeight } = getComputedStyle(element);
      return {
        element,
        size: Number.parseFloat(fontSize),
        line: Number.parseFloat(lineHeight),
        scale: allowFontScaling === false ? 1 : Math.min(LARGEST, maxFontSizeMultiplier || LARGEST),
        adjustsFontSizeToFit,
      };
    },
  );
  const draw = ({ element, size }, scale) => {
    element.style.fontSize = `${size * scale}px`;
  };
  for (const text of texts) {
    draw(text, text.scale);
    // Lines stay as high when their text shrinks.
    if (text.line) text.element.style.lineHeight = `${text.line * text.scale}px`;
  }
  for (const text of texts)
    if (text.adjustsFontSizeToFit)
      for (let { scale } = text; scale > 0.5 && isCut(text.element); scale -= 0.05)
        draw(text, scale);

  function isCut(element) {
    const whole = document.createRange();
    whole.selectNodeContents(element);
    const { width } = whole.getBoundingClientRect();
    return (
      width > element.getBoundingClientRect().width + 0.1 ||
      element.scrollHeight > element.clientHeight + 2
    );
  }
}
