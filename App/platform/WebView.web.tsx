import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { canFollow } from './canFollow';
import { isOutage, opensApp } from './webPages';
import type { WebViewProps } from './webViewProps';

/** What the browser lets the app see of the page: its own pages whole, others not at all. */
function pageIn(frame: HTMLIFrameElement): Window | null {
  try {
    return frame.contentWindow?.location.href ? frame.contentWindow : null;
  } catch {
    return null;
  }
}

/** A browser doesn't tell the app its own error page from a page of another site. */
async function isUnreachable(url: string): Promise<boolean> {
  if (!navigator.onLine) return true;
  if (!canFollow(url)) return false;
  return fetch('/', { method: 'HEAD', cache: 'no-store' }).then(
    () => false,
    () => true,
  );
}

/**
 * Safari doesn't tell how the server has answered, and to ask again could do something twice. There, a
 * text in the place of a page counts as an outage.
 */
function hasFailed({ performance, document }: Window): boolean {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return visit?.responseStatus
    ? isOutage(visit.responseStatus)
    : /json|plain/.test(document.contentType);
}

/** How often to look at a page that may have failed unheard, in milliseconds. */
const LOOK = 3000;
/** Without any answer by then a page has failed, in milliseconds. */
const LONGEST_WAIT = 30_000;

const linkOf = (target: EventTarget | null): string | undefined =>
  (target as Element | null)?.closest?.<HTMLAnchorElement>('a[href]')?.href;

export default function WebView({ ref, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const visited = useRef<string[]>([]);
  /** Whether the frame has told of a page that the app can't see. */
  const isForeign = useRef(false);

  const arrive = async () => {
    const page = frame.current && pageIn(frame.current);
    isForeign.current = !page;
    if (page ? hasFailed(page) : await isUnreachable(props.url)) return props.onFailure?.();
    const url = page?.location.href ?? props.url;
    if (url === 'about:blank') return;
    const pages = visited.current;
    if (pages.at(-2) === url) pages.pop();
    else if (pages.at(-1) !== url) pages.push(url);
    props.onNavigation?.({ url, canGoBack: pages.length > 1 });
    if (page) {
      page.document.addEventListener('click', (event) => {
        const link = linkOf(event.target);
        if (link && (opensApp(link) || props.shouldLoad?.(link) === false)) event.preventDefault();
      });
      if (props.script) page.document.head.append(scriptIn(page.document, props.script));
    }
    props.onLoadEnd?.();
  };

  // Firefox tells nothing of a page that it can't reach: its own error page stands there, unseen.
  const arriveUnheard = useEffectEvent(arrive);
  useEffect(() => {
    let wasUnheard = false;
    const timer = setInterval(() => {
      const isUnheard = !!frame.current && !pageIn(frame.current) && !isForeign.current;
      if (isUnheard && wasUnheard) arriveUnheard();
      wasUnheard = isUnheard;
    }, LOOK);
    return () => clearInterval(timer);
  }, []);

  // Safari tells nothing either, and goes on showing the empty page that each frame begins with.
  const giveUp = useEffectEvent(() => {
    const page = frame.current && pageIn(frame.current);
    if (page?.location.href === 'about:blank') props.onFailure?.();
  });
  useEffect(() => {
    const timer = setTimeout(giveUp, LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);

  useImperativeHandle(ref, () => ({
    goBack: () => {
      const before = visited.current.at(-2);
      if (before && frame.current) frame.current.src = before;
    },
    reload: () => {
      const { current } = frame;
      const page = current && pageIn(current);
      if (page) page.location.reload();
      else if (current) current.src = props.url;
    },
  }));

  return (
    <View style={[styles.place, props.style]}>
      <iframe
        ref={frame}
        src={props.url}
        title={props.title}
        allow={props.playsMedia ? MEDIA : undefined}
        sandbox={ALLOWED}
        onLoad={arrive}
        style={fill}
      />
    </View>
  );
}

function scriptIn(document: Document, text: string) {
  const script = document.createElement('script');
  script.textContent = text;
  return script;
}

/** Whatever a bank's page needs, but not to load another page in the place of the app. */
const ALLOWED = [
  'allow-scripts',
  'allow-same-origin',
  'allow-forms',
  'allow-modals',
  'allow-downloads',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-top-navigation-to-custom-protocols',
].join(' ');

const MEDIA = 'autoplay; encrypted-media; fullscreen; picture-in-picture';

const fill = { width: '100%', height: '100%', border: 0 };

const styles = StyleSheet.create({ place: { flex: 1 } });
