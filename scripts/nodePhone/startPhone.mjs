import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { setImmediate } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import vm from 'node:vm';
import { marksOfFirstLaunch } from '../lib/phone.mjs';
import { phoneScript } from '../lib/releaseVersion.mjs';
import { routeParams } from '../test/routeParams.ts';
import { createClock } from './clock.mjs';
import { createLayout } from './layout/layout.mjs';
import { linkedModules } from './linkedModules.mjs';
import { createNetwork } from './network.mjs';

/** The space that the system's bars cover at each edge of the screen. */
const INSETS = {
  android: { top: 28, right: 0, bottom: 24, left: 0 },
  ios: { top: 47, right: 0, bottom: 34, left: 0 },
};

/** The largest factor by which the app enlarges its texts. */
const LARGEST_TEXTS = 1.4;

/** A screen that hasn't changed for this long is at rest. */
const REST_MS = 300;

function reactNativeVersion() {
  const { version } = JSON.parse(readFileSync('node_modules/react-native/package.json', 'utf8'));
  const [major, minor, patch] = version.split('.').map(Number);
  return { major, minor, patch };
}

const isHidden = ({ props }) =>
  props.display === 'none' ||
  props.activityState === 0 ||
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants';

/** All views that the shopper can see or reach, from the outside in. */
function viewsIn(tree) {
  const found = [];
  const visit = (view) => {
    if (isHidden(view)) return;
    found.push(view);
    view.children.forEach(visit);
  };
  tree.forEach(visit);
  return found;
}

const textsIn = (tree) =>
  viewsIn(tree).flatMap(({ name, props }) => (name === 'RCTRawText' ? [props.text] : []));

/** The text with this id, which labels a field. It may be hidden, as it is read with the field. */
const textWithId = (id, tree) =>
  id &&
  tree
    .map(({ props, children }) =>
      props.nativeID === id ? textsIn(children).join(' ') : textWithId(id, children),
    )
    .find(Boolean);

/** What a test can look for on the screen. */
const KINDS = {
  text: () => true,
  button: ({ props }) => props.onClick,
  chosen: ({ props: { accessibilityState: state } }) => state?.checked || state?.selected,
  field: ({ name }) => name.includes('TextInput'),
};

const stackOf = (frames) =>
  frames.slice(0, 6).map(({ methodName, lineNumber }) => `\n    at ${methodName} (${lineNumber})`);

/** The event that native code sends for a tap on a notification. */
const tapOn = (data, date) =>
  JSON.stringify({
    actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
    notification: {
      date,
      request: { identifier: 'message', content: { data }, trigger: { type: 'push' } },
    },
  });

/**
 * A phone with a back end of its own, whose clock begins at `date`. Unless it `isNew`, the app's
 * first launch is over.
 */
export function newPhone({
  width = 390,
  height = 844,
  hasLargeText = false,
  isNew = false,
  date,
} = {}) {
  const clock = createClock(date);
  const network = createNetwork(clock);
  const values = new Map(isNew ? [] : marksOfFirstLaunch.map((name) => [name, 'true']));
  return {
    clock,
    network,
    storage: { values, secrets: new Map() },
    screen: { width, height, scale: 3, fontScale: hasLargeText ? LARGEST_TEXTS : 1 },
  };
}

/** Shared by all phones of a kind, as it takes long to prepare. */
const preparedParts = {};

async function prepareParts(system, hasSocialAccounts) {
  const filename = await phoneScript(system);
  const script = readFileSync(filename, 'utf8');
  return {
    script: new vm.Script(
      hasSocialAccounts ? script.replace('providers: []', "providers: ['google']") : script,
      { filename },
    ),
    linked: linkedModules(system),
  };
}

/**
 * Starts the app's release for 'android' or 'ios': by its icon, a link, or a notification with this
 * data. `on` is the phone, such as that of an app that has ended. No release can sign in with Google
 * yet; if the phone `hasSocialAccounts`, it offers the sign-in of the sample back end.
 */
export async function startPhone(
  system,
  { link = null, notification, on = newPhone(), hasSocialAccounts = false } = {},
) {
  const kind = `${system} ${hasSocialAccounts}`;
  preparedParts[kind] ??= prepareParts(system, hasSocialAccounts);
  const { script, linked } = await preparedParts[kind];
  const { clock, network, storage } = on;
  const screen = { ...on.screen, insets: INSETS[system] };
  const errors = [];
  const fail = (error) => errors.push(`${error?.stack ?? error}`);
  const layout = createLayout(system, screen, (style) => fail(`Phones can't read ${style}`));
  let tree = [];
  let changes = 0;
  let movesUntil = 0;

  /** Everything that the scripts in native/ need from Node. */
  const host = {
    ...clock,
    system,
    storage,
    network,
    screen,
    layout,
    fail,
    hasEnded: false,
    isInFront: true,
    camera: 'closes',
    callable: {},
    opened: { link, tap: notification ? tapOn(notification, clock.date()) : 'null' },
    linked,
    // A build without a key for Google's maps doesn't include their view.
    missingViews: ['AIRGoogleMap'],
    reactNativeVersion: reactNativeVersion(),
    manifest: JSON.stringify({ name: 'Domvela', slug: 'domvela', scheme: 'domvela' }),
    uuid: randomUUID,
    atob,
    base64Of: btoa,
    bytesOf: (text) => Buffer.from(text),
    joined: (chunks) => Buffer.concat(chunks),
    textOf: (bytes) => bytes.toString(),
    // The app also logs errors that it handles. One with a component stack has removed the screen.
    reportException({ message, isFatal, componentStack, stack }) {
      if (componentStack) fail(message);
      else if (isFatal) fail(message + stackOf(stack).join(''));
    },
    draw(views) {
      tree = views;
      changes += 1;
    },
    /** An animation has started that takes this long. */
    move(ms) {
      movesUntil = Math.max(movesUntil, clock.now() + ms);
    },
  };

  const engine = vm.createContext({}, { codeGeneration: { strings: false, wasm: false } });
  const inEngine = (value) => vm.runInContext(`(${JSON.stringify(value)})`, engine);
  const load = (name) => {
    const filename = fileURLToPath(new URL(`native/${name}.js`, import.meta.url));
    return vm.runInContext(readFileSync(filename, 'utf8'), engine, { filename });
  };
  const tools = load('engine')(host);
  const drawing = load('drawing')(host, tools);
  const { sendEvent } = drawing;
  const modules = load('modules')(host, tools, drawing);
  load('fetch')(host, tools, modules);

  process.on('unhandledRejection', fail);
  script.runInContext(engine);
  let rootTag = 1;
  function drawApp() {
    rootTag += 10;
    const app = { rootTag, initialProps: {}, fabric: true, concurrentRoot: true };
    host.callable.AppRegistry().runApplication('Domvela', inEngine(app));
  }
  drawApp();

  /** Lets time pass until nothing has changed for `quiet` ms, or for `longest` ms in all. */
  async function wait(longest, quiet = longest) {
    const end = clock.now() + longest;
    let restEnd = clock.now() + quiet;
    let isRunning = true;
    while (isRunning) {
      const before = changes;
      await setImmediate();
      const isBusy = network.isBusy();
      isRunning =
        clock.next(isBusy ? clock.now() : Math.min(Math.max(restEnd, movesUntil), end)) || isBusy;
      if (isBusy || changes !== before) restEnd = clock.now() + quiet;
    }
  }
  const settle = () => wait(4000, REST_MS);

  /** The first view of a kind that has this name for screen readers. */
  function search(kind, name) {
    const fits = (text) => (name instanceof RegExp ? name.test(text) : name === text);
    return viewsIn(tree).find((view) => {
      const { accessibilityLabel, accessibilityLabelledBy, placeholder } = view.props;
      const label = textWithId(accessibilityLabelledBy, tree);
      return (
        KINDS[kind](view) &&
        [accessibilityLabel, label, placeholder, textsIn([view]).join(' ')].some(fits)
      );
    });
  }

  function find(kind, name) {
    const found = search(kind, name);
    if (!found) throw new Error(`There is no ${kind} "${name}" in: ${textsIn(tree).join(' | ')}`);
    return found;
  }

  async function tap(name, times = 1) {
    const button = find('button', name);
    for (let count = 0; count < times; count += 1) sendEvent(button, 'topClick', '{}');
    await settle();
  }

  async function type(name, text) {
    const field = find('field', name);
    sendEvent(field, 'topChange', JSON.stringify({ text, eventCount: 1 }));
    await settle();
  }

  /** The list in the middle of the screen. */
  function middleList() {
    const isInMiddle = (view) => {
      const { x, y, width, height } = layout.placeOf(view);
      const [across, down] = [screen.width / 2 - x, screen.height / 2 - y];
      return across > 0 && across < width && down > 0 && down < height;
    };
    return viewsIn(tree).findLast(
      (view) =>
        view.name === 'RCTScrollView' && view.props.flexDirection !== 'row' && isInMiddle(view),
    );
  }

  async function scroll(points) {
    const list = middleList();
    if (!list) throw new Error('Nothing can be scrolled in the middle of the screen');
    const { x, y } = layout.scrolledBy(list);
    drawing.scrollTo(list, { x, y: y + points });
    await settle();
  }

  /** Scrolls to the end and back, as some parts of a page are loaded only shortly before. */
  async function scrollThrough() {
    const list = middleList();
    if (!list) return;
    for (let at = 0; at < drawing.hiddenOf(list); at += screen.height) await scroll(screen.height);
    await scroll(Number.NEGATIVE_INFINITY);
  }

  /** Makes the screen high enough to show the whole page. */
  async function showAll() {
    await scrollThrough();
    const list = middleList();
    if (list) screen.height += Math.ceil(drawing.hiddenOf(list));
    drawing.draw();
    await settle();
  }

  /** The app's own navigation, found by the ref that the app gives its navigation container. */
  function navigation() {
    for (const { handle } of viewsIn(tree))
      for (let part = handle; part; part = part.return) if (part.ref?.getRootState) return part.ref;
    throw new Error(`The app shows no route, but: ${textsIn(tree).join(' | ')}`);
  }

  const webPage = () => viewsIn(tree).findLast(({ name }) => name.includes('WebView'));

  /** Another app comes to the front, or this one comes back. */
  async function bringToFront(isInFront) {
    modules.tell.front(isInFront);
    await settle();
  }

  await wait(15_000, REST_MS);
  return {
    network,
    /**
     * Uncaught errors, errors that removed a screen, native modules that aren't linked, and styles
     * that phones can't read.
     */
    errors,
    texts: () => textsIn(tree),
    /** Whether the screen shows a 'text', 'field' or 'button' of this name, or a 'chosen' one. */
    has: (kind, name) => Boolean(search(kind, name)),
    /** The screen's size, what it shows, and the layout of that. */
    screen,
    views: () => tree,
    layout,
    wait,
    tap,
    type,
    scroll,
    scrollThrough,
    showAll,
    routes: () => navigation().getRootState().routeNames,
    /** Opens a route as a button of the app does, with parameters from the sample data. */
    async open(route) {
      const params = routeParams(new Date(clock.date()))[route];
      navigation().navigate(route, inEngine(params ?? {}));
      await settle();
    },
    /** The names of the open routes. The last one is in front. */
    openRoutes: () =>
      navigation()
        .getRootState()
        .routes.map(({ name }) => name),
    /** Follows a link that is outside the app. */
    async follow(url) {
      modules.tell.link(url);
      await settle();
    },
    async tapNotification(data) {
      modules.tell.tap(tapOn(data, clock.date()));
      await settle();
    },
    /**
     * What the camera and the gallery do from now on: each 'closes' without a photo, 'gives' one,
     * or 'stays' in front of the app.
     */
    setCamera(does) {
      host.camera = does;
    },
    leave: () => bringToFront(false),
    /** The system destroys the screen and draws it again, while the app's script goes on. */
    async drawAnew(meanwhile = () => {}) {
      await bringToFront(false);
      vm.runInContext(`RN$stopSurface(${rootTag})`, engine);
      await settle();
      await meanwhile();
      drawApp();
      await bringToFront(true);
    },
    async goBack() {
      if (navigation().canGoBack()) navigation().goBack();
      await settle();
    },
    /** Presses Android's back button. */
    async pressBack() {
      const dialog = viewsIn(tree).findLast(({ name }) => name.includes('ModalHostView'));
      if (dialog) sendEvent(dialog, 'topRequestClose', '{}');
      else host.callable.RCTDeviceEventEmitter().emit('hardwareBackPress');
      await settle();
    },
    /** The address of the web page that the app shows. */
    webAddress: () => webPage()?.props.newSource.uri,
    /** The web page that the app shows goes on to another address. */
    async navigateWebPage(url) {
      sendEvent(webPage(), 'topLoadingStart', JSON.stringify({ url, loading: true }));
      await settle();
    },
    async signIn(account = 'rina@example.test') {
      await tap('Profile');
      await type('Email atau nomor HP', account);
      await type('Kata sandi', 'rumahku123');
      await tap('Masuk');
      if (textsIn(tree).includes('Masuk'))
        throw new Error(`The sign-in has failed: ${textsIn(tree).join(' | ')}`);
    },
    /** The system kills the app. Returns the phone, on which it can be started again. */
    end() {
      host.hasEnded = true;
      clock.stopAll();
      process.off('unhandledRejection', fail);
      return on;
    },
  };
}
