/*
 * Defines the action that asks for the access token's revocation.
 */
import { actionFamily, none } from '@/core/store/actionFamily';

export const LOGOUT_REVOKE_TOKEN = actionFamily('Logout Revoke Token', { TRIGGER: none });
