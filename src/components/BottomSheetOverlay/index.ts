export { BottomSheetOverlay } from './BottomSheetOverlay';
export { useBottomSheetSnapContext } from './snapContext';
