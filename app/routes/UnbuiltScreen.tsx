/*
 * Lists the route's own name as a heading and the remaining entries of `routeNames` as links below
 * it. A link pushes, so opening a route that is already in the stack adds another copy, and
 * "Volver" steps back through them one at a time.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';

import type { ScreenProps } from './RouteParams';
import { type RouteName, routeNames } from './routeNames';

/** Holds the place of a screen to come, with a way to every other one. */
export function UnbuiltScreen({ navigation, route }: ScreenProps<RouteName>) {
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        {route.name}
      </Text>
      {navigation.canGoBack() && (
        <Pressable role="button" style={styles.entry} onPress={() => navigation.goBack()}>
          <Text style={styles.label}>Volver</Text>
        </Pressable>
      )}
      {routeNames
        .filter((name) => name !== route.name)
        .map((name) => (
          <Pressable key={name} role="link" style={styles.entry} onPress={() => navigation.push(name)}>
            <Text style={styles.label}>{name}</Text>
          </Pressable>
        ))}
    </ScrollView>
  );
}

/**
 * `screen` sizes the scroll view itself, while `content` pads what scrolls inside it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  content: { padding: 24 },
  title: { fontSize: 22, fontWeight: 'bold', marginBottom: 12 },
  entry: { minHeight: 44, justifyContent: 'center' },
  label: { fontSize: 16, color: '#01569C' },
});
