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

/** How often to look at a frame that tells nothing, in milliseconds. */
const LOOK = 3000;
/** A page of which nothing has come by then has failed, in milliseconds. */
const LONGEST_WAIT = 30_000;

const linkOf = (target: EventTarget | null): string | undefined =>
  (target as Element | null)?.closest?.<HTMLAnchorElement>('a[href]')?.href;

export default function WebView({ ref, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const visited = useRef<string[]>([]);
  /** Whether the app knows what has become of the page that the frame was sent to. */
  const isKnown = useRef(false);

  const arrive = async () => {
    isKnown.current = true;
    const page = frame.current && pageIn(frame.current);
    if (page ? hasFailed(page) : await isUnreachable(props.url)) return props.onFailure?.();
    const url = page?.location.href ?? props.url;
    if (url === 'about:blank') return;
    const pages = visited.current;
    if (pages.at(-2) === url) pages.pop();
    else if (pages.at(-1) !== url) pages.push(url);
    props.onNavigation?.({ url, canGoBack: pages.length > 1 });
    if (page) {
      page.addEventListener('pagehide', () => {
        isKnown.current = false;
      });
      page.document.addEventListener('click', (event) => {
        const link = linkOf(event.target);
        if (link && (opensApp(link) || props.shouldLoad?.(link) === false)) event.preventDefault();
      });
      if (props.script) page.document.head.append(scriptIn(page.document, props.script));
    }
    props.onLoadEnd?.();
  };

  // Firefox and Safari tell nothing of a page that can't be reached. Firefox puts one of its own there, which
  // the app can't see, and Safari leaves the empty one that each frame begins with.
  const look = useEffectEvent((isLate: boolean) => {
    if (!frame.current || isKnown.current) return;
    const page = pageIn(frame.current);
    if (!page) arrive();
    else if (isLate && page.location.href === 'about:blank') {
      isKnown.current = true;
      props.onFailure?.();
    }
  });
  useEffect(() => {
    const end = Date.now() + LONGEST_WAIT;
    const timer = setInterval(() => look(Date.now() >= end), LOOK);
    return () => clearInterval(timer);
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
