import { type ShowSystemAlert, useAlertQueue } from './alertQueue';

export const showSystemAlert: ShowSystemAlert = (title, message, buttons) => {
  const alert = { title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }] };
  useAlertQueue.setState(({ alerts }) => ({ alerts: [...alerts, alert] }));
};
