import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { canObserveNavigation } from './canObserveNavigation';
import { isOutage, openUnlessWebPage } from './webPages';
import type { WebViewProps } from './webViewProps';

/** The page in the frame; null for one of another site, which the browser hides from the app. */
function pageIn(frame: HTMLIFrameElement): Window | null {
  try {
    return frame.contentWindow?.location.href ? frame.contentWindow : null;
  } catch {
    return null;
  }
}

/** To the app, the browser's own error page looks like any page of another site. */
async function isUnreachable(url: string): Promise<boolean> {
  if (!navigator.onLine) return true;
  if (!canObserveNavigation(url)) return false;
  return fetch('/', { method: 'HEAD', cache: 'no-store' }).then(
    () => false,
    () => true,
  );
}

/**
 * Safari doesn't tell the status of the response, and a second request could, say, pay twice.
 * There, plain text or JSON in place of a page counts as an outage.
 */
function hasFailed({ performance, document }: Window): boolean {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return visit?.responseStatus
    ? isOutage(visit.responseStatus)
    : /json|plain/.test(document.contentType);
}

/** How often to check a frame that fires no event, in milliseconds. */
const CHECK_EVERY = 3000;
/** A page that is still empty after this many milliseconds has failed. */
const LONGEST_WAIT = 30_000;

const linkOf = (target: EventTarget | null): string | undefined =>
  (target as Element | null)?.closest?.<HTMLAnchorElement>('a[href]')?.href;

export default function WebView({ ref, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const visitedUrls = useRef<string[]>([]);
  /** Whether the page that the frame was sent to is known to have loaded or failed. */
  const isDone = useRef(false);

  const arrive = async () => {
    isDone.current = true;
    const page = frame.current && pageIn(frame.current);
    if (page ? hasFailed(page) : await isUnreachable(props.url)) return props.onFailure?.();
    const url = page?.location.href ?? props.url;
    if (url === 'about:blank') return;
    const pages = visitedUrls.current;
    if (pages.at(-2) === url) pages.pop();
    else if (pages.at(-1) !== url) pages.push(url);
    props.onNavigation?.({ url, canGoBack: pages.length > 1 });
    if (page) {
      page.addEventListener('pagehide', () => {
        isDone.current = false;
      });
      page.document.addEventListener('click', (event) => {
        const link = linkOf(event.target);
        if (link && (openUnlessWebPage(link) || props.shouldLoad?.(link) === false))
          event.preventDefault();
      });
      if (props.script) page.document.head.append(scriptIn(page.document, props.script));
    }
    props.onLoadEnd?.();
  };

  // Firefox and Safari fire no event for a page that can't be reached. Firefox shows an error page,
  // which is hidden from the app, and Safari leaves the empty page that each frame begins with.
  const checkFrame = useEffectEvent((isLate: boolean) => {
    if (!frame.current || isDone.current) return;
    const page = pageIn(frame.current);
    if (!page) arrive();
    else if (isLate && page.location.href === 'about:blank') {
      isDone.current = true;
      props.onFailure?.();
    }
  });
  useEffect(() => {
    const end = Date.now() + LONGEST_WAIT;
    const timer = setInterval(() => checkFrame(Date.now() >= end), CHECK_EVERY);
    return () => clearInterval(timer);
  }, []);

  useImperativeHandle(ref, () => ({
    goBack: () => {
      const previousUrl = visitedUrls.current.at(-2);
      if (previousUrl && frame.current) frame.current.src = previousUrl;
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

/** Allows whatever a bank's page needs, except replacing the app with another page. */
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
