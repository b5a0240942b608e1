// Teaches a browser to load code on demand, as the texts are.
import 'expo'
import '@/platform/wholeScript'
import './restore'
import '@/platform/fingers'
import { afterRequests } from '@/platform/afterRequests'
// In a browser, all that stands above runs while the rest of the script is on its way (scripts/sharedCode.mjs).
import { openApp } from './open'

afterRequests(openApp)
