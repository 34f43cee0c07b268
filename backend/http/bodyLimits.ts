/*
 * Picks a size limit for each request by its path: a larger one for file uploads, 1 MB for the
 * rest.
 */
import type { MiddlewareHandler } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { fileTooLarge, LARGEST_FILE_BYTES } from '../storage/fileStore';
import { ApiError } from './errors';

const LARGEST_CALL_BYTES = 1024 * 1024;
/**
 * An upload's body holds more than the file, so a file of the largest size still fits.
 */
const ROOM_FOR_FIELDS_BYTES = 64 * 1024;
/**
 * Matched exactly, closing slash included; any other path gets the smaller limit.
 */
const UPLOAD_PATHS = ['/v1/uploads/', '/v1/bots/upload-media-file/'];

const forUploads = bodyLimit({
  maxSize: LARGEST_FILE_BYTES + ROOM_FOR_FIELDS_BYTES,
  onError() {
    throw fileTooLarge();
  },
});

const forCalls = bodyLimit({
  maxSize: LARGEST_CALL_BYTES,
  onError() {
    throw new ApiError(413, 'REQUEST_TOO_LARGE', 'A request can have 1 MB at most.');
  },
});

/** A huge request is not even read. */
export const bodyLimits: MiddlewareHandler = (c, next) =>
  UPLOAD_PATHS.includes(c.req.path) ? forUploads(c, next) : forCalls(c, next);
