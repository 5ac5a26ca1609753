import { type ReactNode, useRef, useState } from 'react';
import { type ScrollViewInstance, type ScrollViewProps, StyleSheet, View } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import SideScroll from '@/kit/list/SideScroll';
import { colors, dimensions, shadow, space } from '@/theme';

interface Props extends Pick<ScrollViewProps, 'onScroll'> {
  /** Each fills the width. */
  pages: { key: string; content: ReactNode }[];
}

/** Pages side by side, with a button at each edge. */
export default function Carousel({ pages, onScroll }: Props) {
  const [width, setWidth] = useState(dimensions.width);
  const [index, setIndex] = useState(0);
  const scroller = useRef<ScrollViewInstance>(null);
  const edges = [
    { icon: 'chevron-left', label: 'Sebelumnya', to: index - 1, style: styles.start },
    { icon: 'chevron-right', label: 'Selanjutnya', to: index + 1, style: styles.end },
  ] as const;
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <SideScroll
        ref={scroller}
        pagingEnabled
        keyboardShouldPersistTaps="handled"
        onScroll={(event) => {
          setIndex(Math.round(event.nativeEvent.contentOffset.x / width));
          onScroll?.(event);
        }}
      >
        {pages.map(({ key, content }) => (
          <View key={key} style={[styles.page, { width }]}>
            {content}
          </View>
        ))}
      </SideScroll>
      {edges
        .filter(({ to }) => pages[to])
        .map(({ icon, label, to, style }) => (
          <IconButton
            icon={icon}
            label={label}
            color={colors.primary}
            key={icon}
            onPress={() => scroller.current?.scrollTo({ x: to * width })}
            style={[styles.button, shadow, style]}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', gap: space.md, paddingHorizontal: space.lg },
  button: {
    position: 'absolute',
    top: '35%',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  start: { left: space.xs },
  end: { right: space.xs },
});
