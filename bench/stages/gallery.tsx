/*
 * Offers the app's gallery as a bench stage, unchanged.
 */
import { Gallery } from '@/app/dev/Gallery';

export const Stage = Gallery;
