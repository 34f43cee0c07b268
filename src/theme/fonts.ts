/*
 * Loads the font files under the family names that the typography defines. The promise settles
 * once all have loaded, or fails with the first that does not.
 */
import { loadAsync } from 'expo-font';
import { FontFamily } from './typography';

/** Registers the app's faces; a phone draws no text in a face that it does not know yet. */
export function registerFonts(): Promise<void> {
  // These names are the keys of the map, so styles must use the same ones. The `basierCircle`
  // names draw Hanken Grotesk.
  const { archivo, basierCircle } = FontFamily;
  return loadAsync({
    [archivo.regular]: require('@expo-google-fonts/archivo/400Regular/Archivo_400Regular.ttf'),
    [archivo.semiBold]: require('@expo-google-fonts/archivo/600SemiBold/Archivo_600SemiBold.ttf'),
    [archivo.bold]: require('@expo-google-fonts/archivo/700Bold/Archivo_700Bold.ttf'),
    [archivo.extraBold]: require('@expo-google-fonts/archivo/800ExtraBold/Archivo_800ExtraBold.ttf'),
    [basierCircle.regular]: require('@expo-google-fonts/hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf'),
    [basierCircle.medium]: require('@expo-google-fonts/hanken-grotesk/500Medium/HankenGrotesk_500Medium.ttf'),
    [basierCircle.semiBold]: require('@expo-google-fonts/hanken-grotesk/600SemiBold/HankenGrotesk_600SemiBold.ttf'),
  });
}
