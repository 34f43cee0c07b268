/**
 * Props for a view that follows sideways drags itself, such as a carousel with a pan gesture: in a
 * browser no row or pager around it then takes the mouse. Phones settle that between the gestures.
 */
export const ownsSidewaysDrag: object = { dataSet: { ownsDrag: 'x' } };

/** The same for a view inside an upright pager. */
export const ownsUprightDrag: object = { dataSet: { ownsDrag: 'y' } };
