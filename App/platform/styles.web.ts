import { StyleSheet } from 'react-native';

const { create } = StyleSheet;

/**
 * In browsers each style becomes rules of CSS. That waits until the style is used for the first time:
 * most belong to what isn't shown yet. Read this before anything that has styles.
 */
function createWhenUsed<Styles extends object>(styles: Styles): Styles {
  const made = {};
  for (const [name, style] of Object.entries(styles))
    Object.defineProperty(made, name, {
      enumerable: true,
      configurable: true,
      get() {
        const { [name]: value } = create({ [name]: style });
        Object.defineProperty(made, name, { enumerable: true, value });
        return value;
      },
    });
  return made as Styles;
}

Object.assign(StyleSheet, { create: createWhenUsed });
