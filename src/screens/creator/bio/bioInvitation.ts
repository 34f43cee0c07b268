/** Stands wherever the user's own bio would, while there is none. */
export const BIO_INVITATION = 'Share something about yourself';
