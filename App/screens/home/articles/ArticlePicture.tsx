import { Pressable } from 'react-native';
import Picture from '@/kit/picture/Picture';
import { radii } from '@/theme';
import { type Article, openArticle } from './articles';

interface Props {
  article: Article;
  width: number;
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
