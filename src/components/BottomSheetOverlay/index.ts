export { BottomSheetOverlay } from './BottomSheetOverlay';
export { holdFocus } from './sheetFocus';
export { useBottomSheetSnapContext } from './snapContext';
