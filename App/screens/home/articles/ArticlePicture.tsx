import { Pressable } from 'react-native';
import Picture from '@/kit/picture/Picture';
import { Navigate } from '@/navigation/NavigationService';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { radii } from '@/theme';
import type { Article } from './articles';

interface Props {
  article: Article;
  width: number;
}

const SOURCE = "what's-hype-now";

function openArticle({ key }: Article) {
  Navigate('PromoPage', {
    itemDetail: { data: { url_key: key, fromArticle: `${SOURCE}-${key}` } },
    itmData: { itm_source: SOURCE, itm_campaign: SOURCE },
  });
  trackMixpanel(eventType.WHATS_HYPE_NOW, { 'Article Name': key.replaceAll('-', ' ') });
}

/** The picture of an article, which opens it. */
export default function ArticlePicture({ article, width }: Props) {
  return (
    <Pressable
      role="link"
      aria-label={article.title}
      onPress={() => openArticle(article)}
      style={({ pressed }) => ({ opacity: pressed ? 0.8 : 1 })}
    >
      <Picture
        path={article.picture}
        width={width}
        height={width / article.ratio}
        style={{ borderRadius: radii.sm }}
      />
    </Pressable>
  );
}
