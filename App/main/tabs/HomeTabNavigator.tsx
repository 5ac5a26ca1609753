import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pointable } from '@/components/coachMarks/controls';
import { formStates } from '@/kit/page/persistedState';
import type { ScreenProps, TabParams } from '@/navigation/params';
import ScreenFrame from '../frame/ScreenFrame';
import FloatingTabBar from './FloatingTabBar';
import { tabs } from './tabs';

const Tab = createBottomTabNavigator<TabParams>();

/** Before this moment the app opened on the anniversary's page. */
const ANNIVERSARY_END = new Date(2021, 3, 30, 7);

export default function HomeTabNavigator({ navigation }: ScreenProps<'Homepage'>) {
  // The home tab follows links and notifications, so it also runs when a restored form, such as a
  // guest's sign-in, opens another tab.
  const [hasForm] = useState(formStates.isRestoring);
  useEffect(() => {
    if (new Date() < ANNIVERSARY_END)
      navigation.navigate('PromoPage', { itemDetail: { data: { url_key: 'anniversary' } } });
  }, [navigation]);

  return (
    <View ref={pointable('frame')} style={styles.all}>
      <Tab.Navigator
        tabBar={(props) => <FloatingTabBar {...props} />}
        screenOptions={{ headerShown: false, tabBarStyle: { position: 'absolute' } }}
        screenLayout={({ children }) => <ScreenFrame isTab>{children}</ScreenFrame>}
      >
        {tabs.map(({ name, screen }) => (
          <Tab.Screen
            key={name}
            name={name}
            component={screen as ComponentType}
            options={{ lazy: !(hasForm && name === 'Home') }}
          />
        ))}
      </Tab.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
