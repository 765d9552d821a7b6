import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { registerRootComponent } from 'expo';
import { StyleSheet, Text, View } from 'react-native';

const Tabs = createBottomTabNavigator();
const rows = Array.from({ length: 5000 }, (_, index) => `Row ${index + 1}`);

/** What the toolkit itself costs: plain rows under a tab bar. */
function Rows() {
  return (
    <FlashList
      data={rows}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <Text>{item}</Text>
        </View>
      )}
    />
  );
}

function Bare() {
  return (
    <NavigationContainer>
      <Tabs.Navigator>
        <Tabs.Screen name="Rows" component={Rows} />
      </Tabs.Navigator>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ row: { height: 62, justifyContent: 'center', paddingHorizontal: 16 } });

registerRootComponent(Bare);
