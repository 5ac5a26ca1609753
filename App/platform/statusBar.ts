import { createListeners } from '@/basics/listeners';

type Style = 'light' | 'dark';

let asked: { style: Style }[] = [];
const changes = createListeners();

function change(to: typeof asked) {
  asked = to;
  changes.tell();
}

/** The colour of the texts in an iPhone's status bar: the one that was asked for last. */
export const statusBar = {
  style: (): Style => asked.at(-1)?.style ?? 'dark',
  onChange: changes.add,
  /** Returns a function that withdraws the colour. */
  ask(style: Style) {
    const one = { style };
    change([...asked, one]);
    return () => change(asked.filter((each) => each !== one));
  },
};
