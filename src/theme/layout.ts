import { S } from '@/platform/display/scaling';

// The design's sizes, for whoever draws a bar. Those of one system alone are not drawn so far.

export const HEADER_HEIGHT = 72;
export const HEADER_HEIGHT_IOS = 90;
export const TAB_BAR_HEIGHT = 60;
export const TAB_BAR_HEIGHT_IOS = 38;
export const CHAT_HEADER_HEIGHT = 50;
export const CHAT_HEADER_HEIGHT_IOS = 44;
export const OFFLINE_RIBBON_HEIGHT = 38;
export const MAX_INPUT_HEIGHT = 100;
export const DEFAULT_CTA_HEIGHT = S(44);
export const HEADER_PADDING_OFFSET_iOS = S(6);
export const HEADER_PADDING_OFFSET_ANDROID = S(6);
export const CHAT_HEADER_PADDING_OFFSET_iOS = S(10);
export const CHAT_HEADER_PADDING_OFFSET_ANDROID = S(4);
