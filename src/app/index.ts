// Teaches a browser to load code on demand, as the texts are.
import 'expo'
import '@/platform/wholeScript'
import './restore'
import '@/platform/fingers'
import { afterRequests } from '@/platform/afterRequests'
import { openApp } from './open'

// In a browser, all that is imported before the opening runs while the rest of the script is on its way.
afterRequests(openApp)
