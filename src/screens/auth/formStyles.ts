import { StyleSheet } from 'react-native';

/** The spacing that the forms of this area share. */
export const formStyles = StyleSheet.create({
  title: { marginBottom: 24 },
  subtitle: { marginTop: 8, marginBottom: 24 },
  field: { marginBottom: 20 },
  link: { paddingTop: 20 },
});
