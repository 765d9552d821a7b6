export { BottomSheetModalProvider as SheetsProvider } from '@gorhom/bottom-sheet';
