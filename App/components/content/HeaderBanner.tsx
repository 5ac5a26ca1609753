import { Pressable, StyleSheet, View } from 'react-native';
import HtmlView from '@/kit/html/HtmlView';
import { htmlTagStyles } from '@/kit/html/htmlTagStyles';
import Icon from '@/kit/icon/Icon';
import Picture from '@/kit/picture/Picture';
import { fillStyle } from '@/kit/picture/pictureProps';
import { colors, dimensions, PrimaryTextBold, PrimaryTextMedium, radii, space } from '@/theme';
import type { HeaderButton, HeaderDescriptionEntry } from '@/types/content';
import ContentButton from './ContentButton';

interface Props {
  entry: HeaderDescriptionEntry;
  /** A custom banner shows only its picture. */
  isHome?: boolean;
  onPicture: () => void;
  onTerms: () => void;
  onButton: (button: HeaderButton) => void;
}

/** The part of a picture's address that asks the picture service for a small one. */
const SMALL = 'f_auto,fl_lossy,q_auto/w_640/';

const { HTMLExploreCategoryClassStyles, HTMLExploreCategoryTagStyles } = htmlTagStyles;

/** The HTML tags that a description may contain; on a cover they are all white. */
const tags = { div: {}, h1: {}, h3: {}, h4: {}, ...HTMLExploreCategoryTagStyles };
const onCover = Object.fromEntries(
  Object.entries(tags).map(([tag, style]) => [tag, { ...style, color: '#ffffff' }]),
);

const ratioOf = ({ imageWidth, imageHeight, type_header }: HeaderDescriptionEntry) =>
  (Number(imageWidth) || 640) /
  (Number(imageHeight) || (type_header === 'coverBanner' ? 360 : 160));

export default function HeaderBanner({ entry, isHome, onPicture, onTerms, onButton }: Props) {
  const { click = {}, title, description_header, imageURL } = entry;
  const isCover = entry.type_header === 'coverBanner';
  const color = isCover ? 'white' : colors.primary;
  const isPictureOnly = !isCover && (isHome || !Object.values(click).some(Boolean));

  const listPicture = { width: '100%', aspectRatio: ratioOf(entry) } as const;
  const picture = (
    <Picture
      path={imageURL?.replace(SMALL, '')}
      label={isPictureOnly ? title : undefined}
      fit={isCover ? 'cover' : 'contain'}
      width={dimensions.width}
      style={isCover ? fillStyle : isHome ? styles.homePicture : listPicture}
    />
  );
  const texts = (
    <View style={[styles.texts, isCover && styles.spread]}>
      {click.clickTitle && !!title && (
        <PrimaryTextBold role="heading" style={[styles.title, { color }]}>
          {title}
        </PrimaryTextBold>
      )}
      {click.clickDesc && !!description_header && (
        <HtmlView
          html={`<div>${description_header.replace(/<\/?span[^>]*>/gi, '')}</div>`}
          tagsStyles={isCover ? onCover : HTMLExploreCategoryTagStyles}
          classesStyles={HTMLExploreCategoryClassStyles}
          imagesMaxWidth={dimensions.width * 0.45}
        />
      )}
      {click.clickTerm && (
        <Pressable role="button" hitSlop={16} onPress={onTerms} style={styles.terms}>
          <PrimaryTextMedium style={[styles.termsText, { color }]}>
            Syarat dan Ketentuan
          </PrimaryTextMedium>
          <Icon name="help-circle" size={16} color={color} />
        </Pressable>
      )}
      {click.clickButton && (
        <View style={styles.button}>
          <ContentButton button={entry.button} onPress={onButton} />
        </View>
      )}
    </View>
  );

  if (isCover)
    return (
      <View style={{ minHeight: dimensions.width / ratioOf(entry) }}>
        {picture}
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
        {texts}
      </View>
    );
  return (
    <View>
      {(isPictureOnly || !!imageURL) && (
        <Pressable
          role="link"
          aria-label={title || 'Promo'}
          disabled={!entry.imageAction}
          onPress={onPicture}
        >
          {picture}
        </Pressable>
      )}
      {!isPictureOnly && texts}
    </View>
  );
}

const styles = StyleSheet.create({
  homePicture: {
    width: dimensions.width - 20,
    height: dimensions.width * 0.35,
    alignSelf: 'center',
    borderRadius: radii.sm,
  },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  texts: { gap: space.sm, paddingHorizontal: 20, paddingVertical: space.md },
  spread: { flexGrow: 1, justifyContent: 'space-evenly', paddingVertical: 20 },
  title: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  terms: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: space.xs },
  button: { flexDirection: 'row', justifyContent: 'center' },
  termsText: { fontSize: 13 },
});
