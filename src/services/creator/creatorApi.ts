/*
 * Sends the requests about creators through one shared request function, giving it for each
 * endpoint the schema that the reply has to match. Results stay in the server's wire form; turning
 * them into the app's records is left to the mappers in `creatorRecords`. Callers can pass a
 * signal to abort a request.
 */
import { pathSegment } from '@/services/api/endpoints';
import { createValidatedRequest } from '@/services/api/validatedRequest';
import {
  avatarUploadUrlResponseWireSchema,
  creatorBotsResponseWireSchema,
  creatorDetailWireSchema,
  creatorNotifyResponseWireSchema,
} from './creatorWire';

export const CREATOR_BOTS_PAGE_SIZE = 21;

/** Which of a creator's stories, in which order. */
export interface CreatorBotFilters {
  uuid: string;
  status?: string;
  sort?: string;
}

const creatorApiRequest = createValidatedRequest({ logPrefix: 'CreatorAPI' });

/** Uuids arrive from links too: one that is no path segment fails without a request. */
const creatorApiPath = {
  detail: (uuid: string) => `/v1/users/${pathSegment(uuid)}/detail/`,
  bots: (uuid: string) => `/v1/users/${pathSegment(uuid)}/bots/`,
  notify: (uuid: string) => `/v1/users/${pathSegment(uuid)}/notify/`,
  avatarUploadUrl: () => '/v1/users/avatar/upload-url/',
};

/**
 * `async` matters although nothing is awaited: an unusable uuid throws while the path is built,
 * and callers get that as a rejected promise.
 */
export async function fetchCreatorDetail(uuid: string, signal?: AbortSignal) {
  return creatorApiRequest(creatorApiPath.detail(uuid), {
    responseSchema: creatorDetailWireSchema,
    signal,
  });
}

export async function fetchCreatorBots(
  request: CreatorBotFilters & { page?: number; pageSize?: number },
  signal?: AbortSignal,
) {
  const { uuid, status, sort, page = 1, pageSize = CREATOR_BOTS_PAGE_SIZE } = request;
  // An empty or undefined `status` or `sort` spreads to nothing, so the parameter is left out of
  // the query instead of being sent empty.
  return creatorApiRequest(creatorApiPath.bots(uuid), {
    query: { page, page_size: pageSize, ...(status && { status }), ...(sort && { sort }) },
    responseSchema: creatorBotsResponseWireSchema,
    signal,
  });
}

export async function postNotifyCreator(uuid: string, isActive: boolean, signal?: AbortSignal) {
  return creatorApiRequest(creatorApiPath.notify(uuid), {
    method: 'POST',
    body: { is_active: isActive },
    responseSchema: creatorNotifyResponseWireSchema,
    signal,
  });
}

/**
 * Not `async`, unlike the others: its path takes no uuid, so building it cannot throw.
 */
export function fetchAvatarUploadUrl(extension: string, filename: string, signal?: AbortSignal) {
  return creatorApiRequest(creatorApiPath.avatarUploadUrl(), {
    query: { media_extension: extension, filename },
    responseSchema: avatarUploadUrlResponseWireSchema,
    signal,
  });
}
