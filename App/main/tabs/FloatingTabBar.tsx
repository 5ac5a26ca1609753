import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Pressable, StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { pointable } from '@/components/coachMarks/controls';
import { useKeyboardOpen } from '@/kit/page/useKeyboardOpen';
import { useTabBarPlace } from '@/kit/page/useTabBarPlace';
import DecorativePicture from '@/kit/picture/DecorativePicture';
import { useAppDispatch } from '@/store/hooks';
import OrderOfflineActions from '@/store/orderOffline';
import { colors, fonts, PrimaryTextBold, shadow, space } from '@/theme';
import { tabs } from './tabs';

/** Floats over the bottom of the tab screens, whose content continues below it. */
export default function FloatingTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useTabBarPlace();
  const isTyping = useKeyboardOpen();
  const selectedRoute = state.routes[state.index];
  const style = StyleSheet.flatten(
    selectedRoute && entryOf(descriptors, selectedRoute.key)?.options.tabBarStyle,
  );
  if (isTyping || (style && 'display' in style && style.display === 'none')) return null;

  return (
    <View style={[styles.bar, { bottom }]} role="tablist">
      {state.routes.map((route) => {
        const isSelected = route.key === selectedRoute?.key;
        const options = entryOf(descriptors, route.key)?.options;
        const icon = tabs.find(({ name }) => name === route.name)?.icon;

        const onPress = () => {
          const press = navigation.emit({
            type: 'tabPress',
            target: route.key,
            canPreventDefault: true,
          });
          if (route.name === 'Order') dispatch(OrderOfflineActions.receiptListRequest());
          if (!isSelected && !press.defaultPrevented) navigation.navigate(route.name);
        };

        return (
          <Pressable
            key={route.key}
            ref={pointable(route.name)}
            role="tab"
            aria-selected={isSelected}
            aria-label={options?.tabBarAccessibilityLabel ?? route.name}
            testID={options?.tabBarButtonTestID}
            onPress={onPress}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            style={styles.button}
          >
            <View style={[styles.icon, isSelected && styles.selected]}>
              {icon && (
                <DecorativePicture
                  source={icon}
                  width={26}
                  height={26}
                  color={isSelected ? colors.secondary : 'white'}
                />
              )}
            </View>
            <PrimaryTextBold adjustsFontSizeToFit numberOfLines={1} style={styles.label}>
              {route.name}
            </PrimaryTextBold>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    width: '95%',
    alignSelf: 'center',
    flexDirection: 'row',
    paddingVertical: space.sm,
    borderRadius: 999,
    backgroundColor: colors.domvelaBlue,
    ...shadow,
  },
  button: { width: '20%', alignItems: 'center', gap: 2 },
  icon: {
    width: 35,
    height: 35,
    borderRadius: 17.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: 'white' },
  label: { color: 'white', fontFamily: fonts.bold, fontSize: 7 },
});
